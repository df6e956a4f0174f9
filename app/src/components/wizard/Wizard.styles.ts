/*
 * Holds the look that the wizard's steps, buttons, fields and progress bar share. Buttons and bar
 * are tinted with translucent white or black, so they suit any step's background, even while one
 * color blends into the next. The content column takes the full width up to 480 and is centered
 * beyond that.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

const white = colors.white[900];
/**
 * Covers a fifth of the background with white: over black, each channel becomes 0.2 × 255 = 51.
 * Only the fill is translucent, so labels stay fully white, whereas the disabled style fades a
 * button together with its label.
 */
const translucentWhite = "rgba(255, 255, 255, 0.2)";

/**
 * The wizard looks the same in both themes: each step has its own background color, with white text on it.
 */
export const styles = StyleSheet.create({
  backButton: {
    alignItems: "center",
    backgroundColor: translucentWhite,
    borderRadius: 20,
    height: 40,
    justifyContent: "center",
    width: 40,
  },
  topBar: { alignItems: "center", flexDirection: "row", gap: 25, height: 40, marginBottom: 30 },
  buttonText: { color: white, fontSize: 18 },
  button: {
    alignItems: "center",
    backgroundColor: translucentWhite,
    borderRadius: 12,
    height: 60,
    justifyContent: "center",
    marginBottom: 10,
  },
  content: { alignSelf: "center", flexGrow: 1, maxWidth: 480, paddingHorizontal: 20, width: "100%" },
  disabled: { opacity: 0.5 },
  field: { color: white, fontSize: 24, minHeight: 44 },
  progressFill: { backgroundColor: "rgba(0, 0, 0, 0.2)", borderRadius: 5, height: 4 },
  link: { color: "#C1EDFF", fontSize: 16, textAlign: "center" },
  nextButton: {
    alignItems: "center",
    backgroundColor: translucentWhite,
    borderRadius: 20,
    height: 40,
    justifyContent: "center",
    width: 80,
  },
  screen: { flex: 1 },
  spacer: { flex: 1 },
  text: { color: white, fontSize: 20, lineHeight: 26, textAlign: "center" },
  title: { color: white, fontSize: 24, lineHeight: 30, marginBottom: 40 },
  progressTrack: {
    alignSelf: "center",
    backgroundColor: "rgba(0, 0, 0, 0.1)",
    borderRadius: 5,
    height: 4,
    marginTop: 26,
    width: "85%",
  },
});
