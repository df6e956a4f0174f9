import { gothamRoundedBold } from "../../utilities/fonts";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { input: { color: "text" } },
  main: {
    input: {
      fontFamily: gothamRoundedBold,
      fontWeight: "600",
      includeFontPadding: false,
      letterSpacing: -0.6,
      // Browsers frame the field that has the focus; its cursor says so already.
      outlineStyle: "solid",
      outlineWidth: 0,
      textAlignVertical: "center",
    },
  },
});
