import { StyleSheet } from "react-native";

const HEIGHT = 42;
const CLEAR_SIZE = 18;
const CLEAR_INSET = 11;

/**
 * Styles of the text field and the mood buttons. Both versions of the chat use them: over the video and on
 * the page.
 */
export const styles = StyleSheet.create({
  clear: {
    alignItems: "center",
    borderColor: "rgba(255, 255, 255, 0.25)",
    borderRadius: CLEAR_SIZE / 2,
    borderWidth: 1,
    height: CLEAR_SIZE,
    justifyContent: "center",
    position: "absolute",
    right: CLEAR_INSET,
    top: CLEAR_INSET,
    width: CLEAR_SIZE,
  },
  emoji: { fontSize: 24, lineHeight: 32 },
  field: { backgroundColor: "rgba(0, 0, 0, 0.5)", borderRadius: HEIGHT / 2, height: HEIGHT },
  // The input fills the whole field, so that a press anywhere in the field reaches it.
  input: {
    flex: 1,
    fontSize: 14,
    paddingLeft: 16,
    paddingRight: 2 * CLEAR_INSET + CLEAR_SIZE,
    paddingVertical: 0,
  },
  mood: {
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: HEIGHT / 2,
    height: HEIGHT,
    justifyContent: "center",
    width: HEIGHT,
  },
  moods: { gap: 8 },
});
