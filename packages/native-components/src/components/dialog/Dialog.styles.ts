/*
 * Styles for the dialog. The box stops at 90% of its container's size; `content` can shrink to
 * fit, and `texts` doesn't stretch into spare height.
 */
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  box: { maxHeight: "90%", maxWidth: "90%" },
  content: { alignItems: "center", flexShrink: 1, padding: 16 },
  message: { minHeight: 20, opacity: 0.5, textAlign: "center", width: 240 },
  texts: { flexGrow: 0 },
  textsContent: { alignItems: "center" },
  title: { marginBottom: 10, textAlign: "center", width: 240 },
});
