import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: 14 },
  row: { alignItems: "center", flexDirection: "row", justifyContent: "space-between", marginBottom: 14 },
  section: { paddingBottom: 12, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  title: { fontSize: 18, marginBottom: 23 },
});
