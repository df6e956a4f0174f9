/*
 * Styles for the referral screen, a centered column with the button at the end.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

/**
 * Both `container` and `bottom` grow, so the button is centered in the space left below the text.
 * On small screens `minHeight` still reserves 80 for it, and the page scrolls.
 */
export const styles = StyleSheet.create({
  bottom: { alignItems: "center", flexGrow: 1, justifyContent: "center", minHeight: 80 },
  container: { alignItems: "center", flexGrow: 1, padding: SCREEN_PADDING },
  description: {
    fontSize: 14,
    lineHeight: 20,
    marginTop: 10,
    maxWidth: 228,
    opacity: 0.8,
    textAlign: "center",
  },
  title: { fontSize: 24, lineHeight: 30, marginTop: 24, textAlign: "center" },
});
