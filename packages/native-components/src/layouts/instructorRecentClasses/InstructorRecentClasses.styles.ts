/*
 * The border's color follows the theme, while its width is fixed.
 */
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { card: { borderColor: "border" } },
  main: { card: { borderBottomWidth: 1 } },
});
