/*
 * Styles that center the fallback on a themed background and limit its text and button to a width
 * of 240.
 */
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: {
    button: { marginHorizontal: 16, marginTop: 16 },
    content: { maxWidth: 240 },
    screen: { alignItems: "center", flex: 1, justifyContent: "center" },
    text: { textAlign: "center" },
  },
});
