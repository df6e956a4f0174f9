import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  body: { lineHeight: 20, opacity: 0.6, textAlign: "center" },
  container: {
    alignSelf: "center",
    gap: 24,
    maxWidth: 320 + 2 * SCREEN_PADDING,
    paddingHorizontal: SCREEN_PADDING,
    paddingVertical: 40,
    width: "100%",
  },
  title: { fontSize: 18, lineHeight: 24, textAlign: "center" },
});
