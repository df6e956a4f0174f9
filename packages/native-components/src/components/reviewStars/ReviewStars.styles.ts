import { StyleSheet } from "react-native";

/** Between stars that are pressed. */
const GAP = 10;

/** The gaps belong to the stars beside them. */
export const HIT_SLOP = { bottom: 6, left: GAP / 2, right: GAP / 2, top: 6 };

export const styles = StyleSheet.create({
  choice: { flexDirection: "row", gap: GAP, justifyContent: "center" },
  row: { flexDirection: "row" },
});
