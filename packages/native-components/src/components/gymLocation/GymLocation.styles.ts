/*
 * Lays out the location block: the texts take the width that the button leaves, and the map
 * follows below the row.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  row: { alignItems: "center", flexDirection: "row", justifyContent: "space-between" },
  texts: { flex: 1, marginRight: SCREEN_PADDING },
  map: { marginTop: 25 },
});
