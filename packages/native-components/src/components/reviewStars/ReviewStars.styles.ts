import { StyleSheet } from "react-native";

/** The space between the stars if they can be pressed. */
const GAP = 10;

/** Extends the touch area of each star halfway into the gaps beside it. */
export const HIT_SLOP = { bottom: 6, left: GAP / 2, right: GAP / 2, top: 6 };

export const styles = StyleSheet.create({
  choice: { flexDirection: "row", gap: GAP, justifyContent: "center" },
  row: { flexDirection: "row" },
});
