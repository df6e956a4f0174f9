/*
 * Separates the background color, which depends on the theme, from the fixed layout of the Explore
 * screen, including the style that hides its sections.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: {
    screen: { flex: 1 },
    columns: { flexDirection: "row" },
    content: { flex: 1 },
    hidden: { display: "none" },
    findMore: { alignItems: "center", padding: SCREEN_PADDING * 2 },
  },
});
