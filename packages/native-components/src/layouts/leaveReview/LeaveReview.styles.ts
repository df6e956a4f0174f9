import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { stars: { borderBottomColor: "border" } },
  main: {
    comment: { fontSize: 18, marginTop: 24, minHeight: 44 },
    content: { paddingBottom: SCREEN_PADDING, paddingHorizontal: SCREEN_PADDING },
    stars: { borderBottomWidth: 1, paddingVertical: 20 },
  },
});
