/*
 * Background colors of the filled button. The component uses its color values as style names, so
 * the keys in capitals have to match them.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    BLUE: { backgroundColor: colors.blue[900] },
    GRAY: { backgroundColor: "text25" },
    GREEN: { backgroundColor: colors.green[600] },
    PINK: { backgroundColor: colors.pink[600] },
    YELLOW: { backgroundColor: colors.yellow[600] },
    disabled: { backgroundColor: "components.containedButton.disabledBackgroundColor" },
  },
  main: {},
});
