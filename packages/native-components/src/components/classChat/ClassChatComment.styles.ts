import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  block: { flex: 1, gap: 2 },
  heading: { alignItems: "center", flexDirection: "row", gap: 3 },
  line: { fontSize: 10, lineHeight: 14 },
  mirrored: { flexDirection: "row-reverse" },
  mood: { fontSize: 18, lineHeight: 24 },
  name: { flexShrink: 1 },
  row: { flexDirection: "row", gap: 9, marginTop: 10, paddingHorizontal: SCREEN_PADDING },
  rowOfOneText: { alignItems: "center" },
  text: { fontSize: 14, lineHeight: 19 },
  textRight: { textAlign: "right" },
  tip: { backgroundColor: "rgba(248, 157, 73, 0.2)", paddingVertical: 8 },
  tipText: { flex: 1, fontSize: 12, lineHeight: 17, minWidth: 0 },
});
