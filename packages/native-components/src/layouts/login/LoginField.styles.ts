import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  input: {
    borderBottomColor: "#D9D9D9",
    borderBottomWidth: 1,
    fontSize: 18,
    height: 44,
    marginBottom: 1,
  },
  // The focused field has a thicker border but no margin, so that the content below doesn't move.
  inputFocused: { borderBottomColor: colors.blue[500], borderBottomWidth: 2, height: 45, marginBottom: 0 },
  label: { fontSize: 12, opacity: 0.6 },
});
