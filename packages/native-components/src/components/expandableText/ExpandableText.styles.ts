/*
 * Styles for the expandable text. The text style uses the exported line height, so the two stay
 * equal.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const LINE_HEIGHT = 20;

export const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: LINE_HEIGHT },
  buttonRow: { alignItems: "center", marginTop: 30 },
  buttonText: { color: colors.blue[600] },
});
