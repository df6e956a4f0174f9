import { StyleSheet } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { DISTANCES } from "./DistanceModal.utils";

const PADDING = 58;

/** The minimum width for each distance on the slider. It is enough for a label with some space around it, and for a finger. */
const MIN_STOP_WIDTH = 44;

/**
 * Returns the width of the distance slider. `SCREEN_WIDTH` is measured when the app starts, but a foldable phone may have been
 * folded in the meantime. So the slider must not be wider than the current window either.
 */
export const getDistanceBarWidth = (windowWidth: number): number =>
  Math.max(Math.min(windowWidth, SCREEN_WIDTH) - 2 * PADDING, DISTANCES.length * MIN_STOP_WIDTH);

export const styles = StyleSheet.create({
  centered: { alignSelf: "center" },
  label: { flex: 1, minHeight: 44 },
  labels: { flexDirection: "row", marginTop: 5 },
  labelText: { textAlign: "center" },
});
