/*
 * Leaves out the bottom margin, because margins of stacked rows add up.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  loadingRow: { borderRadius: 12, height: 50, margin: SCREEN_PADDING, marginBottom: 0 },
});
