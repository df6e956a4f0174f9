import { StyleSheet } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { DISTANCES } from "./DistanceModal.utils";

const PADDING = 58;

/**
 * Minimum width of each distance on the slider, in points. It leaves enough space for the label and for a
 * finger.
 */
const MIN_STOP_WIDTH = 44;

/**
 * Returns the width of the distance slider, which must fit into the current window. `SCREEN_WIDTH` may be too
 * wide, because a foldable phone may have been folded since the app started.
 */
export const getDistanceBarWidth = (windowWidth: number): number =>
  Math.max(Math.min(windowWidth, SCREEN_WIDTH) - 2 * PADDING, DISTANCES.length * MIN_STOP_WIDTH);

export const styles = StyleSheet.create({
  centered: { alignSelf: "center" },
  label: { flex: 1, minHeight: 44 },
  labels: { flexDirection: "row", marginTop: 5 },
  labelText: { textAlign: "center" },
});
