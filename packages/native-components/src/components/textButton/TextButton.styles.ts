import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const HEIGHT = 36;

/** The colours of label and icon are the same in both themes. */
export const PALETTE = {
  BLUE: colors.blue[900],
  GREEN: colors.green[600],
  PINK: colors.pink[600],
  RED: colors.red[500],
  YELLOW: colors.yellow[600],
} as const;

export const stylesheets = createStylesheets({
  template: {
    frame: { backgroundColor: "background" },
    framePressed: { backgroundColor: "components.textButton.pressedBackgroundColor" },
  },
  main: {
    frame: {
      alignItems: "center",
      borderRadius: HEIGHT / 2,
      flexDirection: "row",
      height: HEIGHT,
      justifyContent: "center",
      paddingHorizontal: 8,
    },
  },
});
