/*
 * Styles the rows of the city list; the border colour is looked up in the theme, the rest is
 * fixed.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    city: { fontSize: 14 },
    row: { borderBottomWidth: 1, gap: 4, paddingHorizontal: SCREEN_PADDING, paddingVertical: 12 },
    state: { fontSize: 12, opacity: 0.6 },
  },
});
