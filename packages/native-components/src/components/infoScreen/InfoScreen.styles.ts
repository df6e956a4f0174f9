/*
 * Styles the message screen, which centers its content. `noResults` gives the empty-list message a
 * minimum height, and the title shrinks to leave room for its icon.
 */
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  description: { fontSize: 14, marginBottom: 24, opacity: 0.8, textAlign: "center", width: 186 },
  noResults: { minHeight: 250 },
  screen: { alignItems: "center", flex: 1, justifyContent: "center" },
  title: { flexShrink: 1, fontSize: 24, marginBottom: 5, textAlign: "center" },
  titleIcon: { marginRight: 6 },
  titleRow: { alignItems: "center", flexDirection: "row" },
});
