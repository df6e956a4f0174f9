import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  choice: { alignItems: "center", flexDirection: "row", gap: 6, minHeight: 36 },
  content: { gap: 8, padding: 16, width: 300 },
  field: { flex: 1 },
  fields: { alignItems: "center", flexDirection: "row", gap: 12, marginBottom: 16 },
  // Places the error in the gap above the buttons, so that the buttons don't move when it appears.
  errorText: {
    bottom: -17,
    color: colors.red[500],
    left: 0,
    position: "absolute",
    right: 0,
    textAlign: "center",
  },
  title: { textAlign: "center" },
});
