import { createStylesheets } from "../../utilities/theme";
import { brandText } from "../text";

export const stylesheets = createStylesheets({
  template: { input: { color: "text" } },
  main: {
    input: {
      ...brandText,
      // Hides the browser's focus outline: the cursor already shows that the field has the focus.
      outlineStyle: "solid",
      outlineWidth: 0,
      // Removes Android's default padding, for which the fields have no space.
      padding: 0,
    },
  },
});
