/*
 * Lays out the dialog's buttons. In a row, the first two are 4 + 4 = 8 points apart.
 */
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  buttonBar: { width: "100%" },
  slot: { marginTop: 8 },
  slotInRow: { flex: 1 },
  slotFirst: { marginRight: 4 },
  slotLater: { marginLeft: 4 },
});
