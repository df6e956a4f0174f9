/*
 * Styles of the check mark, with theme-dependent colors in `template` and the layout in `main`.
 * The radius of 11 is half the side of 22, which makes it round.
 */
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    mark: { borderColor: "components.contact.selectBtnBorder" },
    markTicked: {
      backgroundColor: "components.contact.selectBtnBackground",
      borderColor: "components.contact.selectBtnBackground",
    },
  },
  main: {
    mark: {
      alignItems: "center",
      borderRadius: 11,
      borderWidth: 2,
      height: 22,
      justifyContent: "center",
      width: 22,
    },
  },
});
