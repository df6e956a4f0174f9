import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

/** Border, label and icon share one colour, the same in both themes. */
export const PALETTE = {
  BLUE: colors.blue[900],
  GREEN: colors.green[600],
  PINK: colors.pink[600],
  YELLOW: colors.yellow[600],
} as const;

export const stylesheets = createStylesheets({
  template: {
    frame: { backgroundColor: "background", borderColor: PALETTE.PINK },
    BLUE: { borderColor: PALETTE.BLUE },
    GREEN: { borderColor: PALETTE.GREEN },
    PINK: { borderColor: PALETTE.PINK },
    YELLOW: { borderColor: PALETTE.YELLOW },
    disabled: { borderColor: "components.outlinedButton.disabledBorderColor" },
  },
  main: {},
});
