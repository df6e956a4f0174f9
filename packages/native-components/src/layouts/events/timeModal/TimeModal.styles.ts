import { StyleSheet } from "react-native";
import { SCREEN_WIDTH } from "../../../utilities/platform";

const PADDING = 35;

/**
 * Returns the width of the time bar. The window may have become narrower than `SCREEN_WIDTH`, which is
 * measured when the app starts. This happens when the user closes a foldable phone.
 */
export const getTimeBarWidth = (windowWidth: number): number =>
  Math.min(windowWidth, SCREEN_WIDTH) - 2 * PADDING;

export const styles = StyleSheet.create({
  centered: { alignSelf: "center" },
  label: { fontSize: 12, letterSpacing: -0.4 },
  labels: { flexDirection: "row", justifyContent: "space-between", marginTop: 5 },
  time: { fontSize: 18, letterSpacing: -0.6, marginTop: 15, textAlign: "center" },
});
