/*
 * Gives sections a top border whose color follows the theme.
 */
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder" } },
  main: { section: { borderTopWidth: 1 } },
});
