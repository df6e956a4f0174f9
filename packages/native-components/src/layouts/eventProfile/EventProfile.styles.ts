import { isWeb, SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    bookBar: { borderTopColor: "border" },
    screen: { backgroundColor: "contentBackground" },
  },
  main: {
    bookBar: { borderTopWidth: 1, paddingHorizontal: SCREEN_PADDING, paddingTop: SCREEN_PADDING },
    bookButton: { width: "100%" },
    // A computer's window is much wider than a picture should be.
    column: { alignSelf: "center", maxWidth: isWeb ? 600 : undefined, paddingBottom: 50, width: "100%" },
    hidden: { display: "none" },
    screen: { flex: 1 },
  },
});
