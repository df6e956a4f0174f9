/*
 * Describes a round button with a small dot near its top right corner. The pressed background is
 * named by a theme key under `template`; the styles under `main` have fixed values.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Serves as both height and width. Half of it, 34, is the corner radius, which makes the unshrunk
 * button a circle.
 */
const SIZE = 68;

export const stylesheets = createStylesheets({
  template: { containerPressed: { backgroundColor: "components.actionButton.pressedBackgroundColor" } },
  main: {
    container: {
      alignItems: "center",
      borderRadius: SIZE / 2,
      flexDirection: "column",
      height: SIZE,
      justifyContent: "center",
      maxWidth: "100%",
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
    // Buttons shrink if the row is too narrow for them.
    touchArea: { borderRadius: SIZE / 2, flexShrink: 1 },
  },
});
