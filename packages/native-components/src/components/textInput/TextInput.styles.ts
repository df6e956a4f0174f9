import { createStylesheets } from "../../utilities/theme";
import { brandText } from "../text";

export const stylesheets = createStylesheets({
  template: { input: { color: "text" } },
  main: {
    input: {
      ...brandText,
      // Browsers frame the field that has the focus; its cursor says so already.
      outlineStyle: "solid",
      outlineWidth: 0,
      // Otherwise Android's own, for which no field has the room.
      padding: 0,
    },
  },
});
