/*
 * Styles for a screen that looks the same in both themes. The picture is stretched over the whole
 * screen at 60% opacity on black, which darkens it behind the white text. Spare height is split
 * between `points` and `actions` at 2 to 1 through `flexGrow`, inside content that can still grow
 * and scroll on small screens.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

const white = colors.white[900];

/** The styles are the same in both themes, because everything lies on top of the background picture. */
export const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    borderRadius: 32,
    height: 60,
    justifyContent: "center",
    width: 200,
  },
  buttonText: { color: white, fontSize: 20 },
  content: { flexGrow: 1 },
  login: { backgroundColor: "rgba(0, 0, 0, 0.5)", marginTop: 10 },
  picker: { alignItems: "center", gap: 20, padding: 20 },
  picture: { bottom: 0, left: 0, opacity: 0.6, position: "absolute", right: 0, top: 0 },
  point: { alignItems: "center", flexDirection: "row", gap: 12 },
  pointText: { color: white, flex: 1, fontSize: 18 },
  points: { flexGrow: 2, gap: 32, justifyContent: "center", padding: 30 },
  question: { color: white, fontSize: 14, marginBottom: 16 },
  screen: { backgroundColor: colors.black[900], flex: 1 },
  signUp: { backgroundColor: "#EB3A70" },
  title: { color: white, fontSize: 30, letterSpacing: -1, lineHeight: 36, marginVertical: 40 },
  actions: { alignItems: "center", flexGrow: 1, justifyContent: "center", paddingBottom: 30 },
});
