import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  choice: { alignItems: "center", flexDirection: "row", gap: 6, minHeight: 36 },
  content: { alignItems: "stretch", gap: 8, minWidth: 300, padding: 16 },
  field: { flex: 1, maxWidth: 100 },
  fields: {
    alignItems: "center",
    alignSelf: "center",
    flexDirection: "row",
    gap: 12,
    marginBottom: 12,
    maxWidth: 300,
  },
  title: { textAlign: "center" },
});
