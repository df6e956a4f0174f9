import { StyleSheet } from "react-native";

const COLUMN_WIDTH = 261;
const GRADIENT_WIDTH = 325;

const area = { bottom: 0, left: 0, position: "absolute", top: 0 } as const;
const gradient = { ...area, pointerEvents: "none", width: GRADIENT_WIDTH } as const;

/** These styles are the same in both themes, because the chat lies on top of a video. */
export const styles = StyleSheet.create({
  background: { ...area, right: 0 },
  bar: {
    alignItems: "center",
    flexDirection: "row",
    gap: 8,
    marginBottom: 21,
    paddingHorizontal: 16,
  },
  // The heights of the player's top and bottom row, less the margin that the bar below the chat has anyway.
  betweenControls: { marginBottom: 64, marginTop: 66 },
  column: { flex: 1, width: COLUMN_WIDTH },
  // In a narrow window, a wider column would cover the buttons in the middle of the player.
  columnBetweenControls: { maxWidth: "20%" },
  columnRight: { alignSelf: "flex-end" },
  content: { flex: 1 },
  field: { width: 190 },
  fieldWhileTyping: { flex: 1, marginLeft: 16, width: "auto" },
  // In a browser, "box-none" only works in a style sheet. As an inline style it would block presses on all
  // children.
  frame: { pointerEvents: "box-none" },
  gradient: { ...gradient, backgroundImage: "linear-gradient(to left, rgba(0, 0, 0, 0), rgb(0, 0, 0))" },
  gradientRight: {
    ...gradient,
    backgroundImage: "linear-gradient(to right, rgba(0, 0, 0, 0), rgb(0, 0, 0))",
    left: "auto",
    right: 0,
  },
  list: { flex: 1 },
  moods: { flexGrow: 1, justifyContent: "flex-end" },
  moodsArea: { flex: 1 },
  overlay: { ...area, width: GRADIENT_WIDTH, zIndex: 1 },
  overlayRight: { right: 0, width: "auto" },
  tip: {
    alignItems: "center",
    backgroundColor: "rgba(255, 255, 255, 0.2)",
    borderRadius: 21,
    flexDirection: "row",
    gap: 6,
    height: 42,
    paddingHorizontal: 14,
  },
  tipText: { color: "#FFFFFF" },
  transparent: { opacity: 0.15 },
  untouched: { pointerEvents: "none" },
});
