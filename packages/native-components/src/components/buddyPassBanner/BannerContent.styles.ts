import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  count: { color: colors.white[900], fontSize: 32, lineHeight: 38, marginLeft: 10 },
  passes: { alignItems: "center", flexDirection: "row" },
  strip: {
    alignItems: "center",
    backgroundColor: colors.blue[600],
    flexDirection: "row",
    justifyContent: "space-between",
    minHeight: 76,
    paddingHorizontal: SCREEN_PADDING,
    paddingVertical: 10,
    width: "100%",
  },
  text: { color: colors.white[900], fontSize: 12, lineHeight: 17 },
  textBox: { width: "50%" },
});
