import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

const THUMBS = { off: colors.gray[600], on: colors.pink[600] };

export const getSwitchColors = (isOn: boolean) => ({
  // Browsers use this color instead of `thumbColor` while the switch is on.
  activeThumbColor: THUMBS.on,
  thumbColor: isOn ? THUMBS.on : THUMBS.off,
  trackColor: { false: colors.gray[300], true: colors.gray[400] },
});

export const styles = StyleSheet.create({
  advanced: {
    alignItems: "center",
    flexDirection: "row",
    gap: 12,
    paddingHorizontal: SCREEN_PADDING,
    paddingTop: SCREEN_PADDING,
  },
  list: { flex: 1 },
});
