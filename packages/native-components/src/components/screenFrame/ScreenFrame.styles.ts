/*
 * Gives the screen and its content separate theme backgrounds and lets both fill their parent.
 */
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    content: { backgroundColor: "contentBackground" },
    screen: { backgroundColor: "background" },
  },
  main: { content: { flex: 1 }, screen: { flex: 1 } },
});
