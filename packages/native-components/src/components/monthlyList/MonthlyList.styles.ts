import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const SEPARATOR_HEIGHT = 1;

export const stylesheets = createStylesheets({
  template: { separator: { backgroundColor: "border" } },
  main: {
    empty: { minHeight: 250 },
    loadingRow: { borderRadius: 12, height: 50, margin: SCREEN_PADDING, marginBottom: 0 },
    separator: { height: SEPARATOR_HEIGHT },
  },
});
