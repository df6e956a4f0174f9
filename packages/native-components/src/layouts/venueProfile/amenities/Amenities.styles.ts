/*
 * Styles for the amenities section, whose rows put the name and the picture at opposite ends.
 */
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: 14 },
  row: { alignItems: "center", flexDirection: "row", justifyContent: "space-between", marginBottom: 14 },
  section: { paddingBottom: 12 },
  title: { marginBottom: 23 },
});
