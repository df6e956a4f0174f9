/*
 * Lays out the venue card as a row in which the texts take the width left over.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  card: { alignItems: "center", flexDirection: "row", padding: SCREEN_PADDING },
  name: { fontSize: 18 },
  pin: { marginRight: 4 },
  subdued: { opacity: 0.5 },
  texts: { flex: 1, gap: 6 },
  town: { alignItems: "center", flexDirection: "row" },
});
