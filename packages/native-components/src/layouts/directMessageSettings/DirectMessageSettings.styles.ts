import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

const THUMBS = { off: colors.gray[600], on: colors.pink[600] };

export const getSwitchColors = (isOn: boolean) => ({
  // Browsers take the colour of a switch that is on from here.
  activeThumbColor: THUMBS.on,
  thumbColor: isOn ? THUMBS.on : THUMBS.off,
  trackColor: { false: colors.gray[300], true: colors.gray[400] },
});

export const stylesheets = createStylesheets({
  template: { separator: { backgroundColor: "border" } },
  main: {
    advanced: {
      alignItems: "center",
      flexDirection: "row",
      gap: 12,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: SCREEN_PADDING,
    },
    list: { flex: 1 },
    separator: { height: 1 },
  },
});
