/*
 * Styles of the rating line, whose text may shrink in a narrow row.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  row: { alignItems: "center", flexDirection: "row" },
  star: { marginRight: 2 },
  text: { flexShrink: 1 },
  newText: { color: colors.blue[900] },
});

/**
 * The keys are also the values that the `size` prop accepts.
 */
export const SIZES = {
  tiny: { fontSize: 10, starHeight: 10, starWidth: 10 },
  small: { fontSize: 12, starHeight: 10, starWidth: 13 },
  medium: { fontSize: 14, starHeight: 12, starWidth: 15 },
} as const;
