import { isWeb } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    page: { backgroundColor: "contentBackground" },
  },
  main: {
    // Limits the width in browsers, because a desktop window is much wider than a photo should be.
    column: { alignSelf: "center", maxWidth: isWeb ? 600 : undefined, width: "100%" },
    page: { flex: 1 },
  },
});
