/*
 * The theme supplies both colors, while the spacing and the small uppercase text stay the same in
 * every theme.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    container: { backgroundColor: "sectionListHeaderBackground" },
    text: { color: "sectionListHeaderText" },
  },
  main: {
    container: { padding: SCREEN_PADDING },
    text: { fontSize: 10, marginTop: 3, textTransform: "uppercase" },
  },
});
