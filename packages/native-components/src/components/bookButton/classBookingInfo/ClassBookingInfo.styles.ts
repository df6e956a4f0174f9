/*
 * Styles a row with a square photo beside a column of texts. Colours are theme names under
 * `template`, while `main` holds the sizes and spacing.
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    detail: { color: "text75" },
    photo: { backgroundColor: "text0" },
    row: { borderBottomColor: "border" },
  },
  main: {
    photo: { borderRadius: 6, height: 72, width: 72 },
    row: {
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 16,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 20,
    },
    texts: { flex: 1 },
  },
});
