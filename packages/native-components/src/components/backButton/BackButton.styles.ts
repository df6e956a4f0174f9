/*
 * Styles a round button. The disc is 40 by 40 with a radius of 20 and takes its colors and border
 * width from the theme, while `discOverlay` changes only the background.
 */
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    disc: {
      backgroundColor: "components.backButton.background",
      borderColor: "components.backButton.borderColor",
      borderWidth: "components.backButton.borderWidth",
    },
    discOverlay: { backgroundColor: "components.backButton.overlay" },
  },
  main: {
    disc: { alignItems: "center", borderRadius: 20, height: 40, justifyContent: "center", width: 40 },
    arrow: { marginRight: 2 },
    touchArea: { borderRadius: 20 },
  },
});
