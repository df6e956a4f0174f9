/*
 * Styles the suggestion form. The input's border follows the theme, while warnings use one fixed
 * red, and `gap` alone spaces the fields.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    input: { borderColor: "border" },
    warning: { color: colors.red[500] },
  },
  main: {
    content: { gap: 12, padding: SCREEN_PADDING },
    input: { borderBottomWidth: 1, fontSize: 14, paddingVertical: 14 },
    message: { fontSize: 14, lineHeight: 20 },
    warning: { fontSize: 12, marginTop: 6 },
  },
});
