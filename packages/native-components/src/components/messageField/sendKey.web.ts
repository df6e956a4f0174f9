import type { KeyboardEvent } from "react";
import type { TextInputKeyPressEvent } from "react-native";

/** In a browser a field of several lines would lose the focus with its text sent. With Shift the key begins a new line. */
export const getSendKeyProps = (onSend: () => void) => ({
  onKeyPress: (event: TextInputKeyPressEvent) => {
    const { key, nativeEvent, preventDefault, shiftKey } = event as unknown as KeyboardEvent;
    if (key !== "Enter" || shiftKey || nativeEvent.isComposing) return;
    preventDefault.call(event);
    onSend();
  },
});
