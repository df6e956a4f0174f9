/*
 * Styles for rows of an icon and text. `minHeight` keeps a row at least 44 high but lets longer
 * text stretch it.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  icon: { marginRight: 12 },
  link: { textDecorationLine: "underline" },
  row: { alignItems: "center", flexDirection: "row", marginTop: 12, minHeight: 44 },
  section: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 17 },
  text: { flex: 1 },
  title: { fontSize: 18 },
});
