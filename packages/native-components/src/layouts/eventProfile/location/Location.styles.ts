/*
 * Spacing shared by the two kinds of location. `address` takes the width the directions button
 * leaves, so long lines are cut off there.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  address: { flex: 1, marginRight: SCREEN_PADDING },
  directions: { marginTop: 12, opacity: 0.5 },
  map: { marginTop: SCREEN_PADDING },
  row: { alignItems: "center", flexDirection: "row", marginTop: SCREEN_PADDING },
  section: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
});
