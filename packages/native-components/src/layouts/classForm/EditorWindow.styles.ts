import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  choice: { alignItems: "center", flexDirection: "row", gap: 6, minHeight: 36 },
  content: { gap: 8, padding: 16, width: 300 },
  field: { flex: 1 },
  fields: { alignItems: "center", flexDirection: "row", gap: 12, marginBottom: 12 },
  title: { textAlign: "center" },
});
