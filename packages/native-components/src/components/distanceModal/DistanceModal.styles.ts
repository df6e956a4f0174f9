import { StyleSheet } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { DISTANCES } from "./DistanceModal.utils";

const PADDING = 58;

/** What a label takes with some air around it, and a finger. */
const MIN_STOP_WIDTH = 44;

/** A phone may have been folded since the start. */
export const getBarWidth = (windowWidth: number): number =>
  Math.max(Math.min(windowWidth, SCREEN_WIDTH) - 2 * PADDING, DISTANCES.length * MIN_STOP_WIDTH);

export const styles = StyleSheet.create({
  centered: { alignSelf: "center" },
  label: { flex: 1, minHeight: 44 },
  labels: { flexDirection: "row", marginTop: 5 },
  labelText: { textAlign: "center" },
});
