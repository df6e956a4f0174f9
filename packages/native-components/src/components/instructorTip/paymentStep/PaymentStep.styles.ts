import { StyleSheet } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../../utilities/platform";

/**
 * On narrower screens, the title gets a smaller font. Otherwise, the pay button next to it would cut it off.
 */
const MIN_TITLE_WIDTH = 380;

export const styles = StyleSheet.create({
  amount: { marginBottom: 24, textAlign: "center" },
  content: { padding: SCREEN_PADDING },
  footer: { alignItems: "center", padding: SCREEN_PADDING },
  loadingBox: { height: 70 },
  title: { fontSize: SCREEN_WIDTH < MIN_TITLE_WIDTH ? 14 : 18, textAlign: "center" },
});
