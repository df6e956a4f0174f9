/*
 * Styles the offer as a translucent black layer with centred content. The layer covers its whole
 * parent, because it is positioned absolutely with all four edges at 0.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../../utilities/platform";

export const styles = StyleSheet.create({
  description: { color: colors.white[900], fontSize: 14, marginVertical: 16, textAlign: "center" },
  overlay: {
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.4)",
    bottom: 0,
    justifyContent: "center",
    left: 0,
    padding: SCREEN_PADDING,
    position: "absolute",
    right: 0,
    top: 0,
  },
  title: { color: colors.white[900], textAlign: "center" },
});
