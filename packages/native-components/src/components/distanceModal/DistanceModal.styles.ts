import { StyleSheet } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";

const PADDING = 58;

export const SEEKBAR_WIDTH = SCREEN_WIDTH - 2 * PADDING;

export const styles = StyleSheet.create({
  centered: { alignSelf: "center" },
  label: { flex: 1, minHeight: 44 },
  labels: { flexDirection: "row", marginTop: 5, width: SEEKBAR_WIDTH },
  labelText: { textAlign: "center" },
});
