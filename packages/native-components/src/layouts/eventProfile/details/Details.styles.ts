/*
 * Styles for the detail lines, whose text takes the width that the icon leaves free.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  icon: { marginRight: 12 },
  line: { alignItems: "center", flexDirection: "row" },
  section: { gap: 14, paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
  text: { flex: 1, minWidth: 0 },
});
