/*
 * Lays out the subscription screen. `loadingBox` is for the data layer while the instructor loads,
 * and the view uses the rest.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  content: { alignItems: "center", paddingHorizontal: SCREEN_PADDING },
  description: { marginTop: 16, opacity: 0.6, textAlign: "center" },
  loadingBox: { height: 70, margin: SCREEN_PADDING },
  perks: { gap: 8, marginBottom: 32 },
  price: { marginVertical: 24 },
  terms: { marginVertical: 24, opacity: 0.6, textAlign: "center" },
  title: { textAlign: "center" },
});
