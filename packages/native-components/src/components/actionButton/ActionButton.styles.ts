import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const SIZE = 68;

/** Colours that a caller may ask for. They are the same in both themes. */
export const PALETTE = {
  BLACK: colors.black[600],
  BLUE: colors.blue[900],
  GRAY: colors.black[300],
  GREEN: colors.green[600],
  PINK: colors.pink[600],
  YELLOW: colors.yellow[600],
} as const;

export const stylesheets = createStylesheets({
  template: {
    containerPressed: { backgroundColor: "components.actionButton.pressedBackgroundColor" },
    text: { color: "components.actionButton.textColor" },
    textPressed: { color: "components.actionButton.pressedTextColor" },
    textDisabled: { color: "components.actionButton.disabledTextColor" },
    BLACK: { color: PALETTE.BLACK },
    BLUE: { color: PALETTE.BLUE },
    GRAY: { color: PALETTE.GRAY },
    GREEN: { color: PALETTE.GREEN },
    PINK: { color: PALETTE.PINK },
    YELLOW: { color: PALETTE.YELLOW },
  },
  main: {
    container: {
      alignItems: "center",
      borderRadius: SIZE / 2,
      flexDirection: "column",
      height: SIZE,
      justifyContent: "center",
      width: SIZE,
    },
    notification: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: 7,
      height: 14,
      justifyContent: "center",
      position: "absolute",
      right: SCREEN_PADDING + 5,
      top: 10,
      width: 14,
    },
    notificationText: { color: colors.white[900], fontSize: 9 },
    text: { marginTop: 2 },
  },
});
