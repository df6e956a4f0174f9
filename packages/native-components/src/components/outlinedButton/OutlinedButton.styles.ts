import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    frame: { backgroundColor: "background" },
    frameDisabled: { borderColor: "components.outlinedButton.disabledBorderColor" },
  },
  main: {},
});
