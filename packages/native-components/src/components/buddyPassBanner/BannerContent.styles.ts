/*
 * Styles of the buddy pass strip, which are also used for the placeholder shown while the banner's
 * content loads. The minimum height of 76 therefore reserves the strip's space early, and a longer
 * text can still make it grow.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  count: { color: colors.white[900], fontSize: 32, lineHeight: 38, marginLeft: 10 },
  passes: { alignItems: "center", flexDirection: "row", marginRight: SCREEN_PADDING },
  strip: {
    alignItems: "center",
    backgroundColor: colors.blue[600],
    flexDirection: "row",
    justifyContent: "space-between",
    minHeight: 76,
    paddingVertical: 10,
    width: "100%",
  },
  text: { color: colors.white[900], fontSize: 12, lineHeight: 17 },
  // Half of the screen's width, so the strip must not have horizontal padding.
  textBox: { marginLeft: SCREEN_PADDING, width: "50%" },
});
