import type { KeyboardEvent } from "react";
import type { TextInputKeyPressEvent } from "react-native";

/**
 * Handles the Enter key itself, because in browsers a multiline field that uses `onSubmitEditing` would also lose the
 * focus. Shift+Enter starts a new line.
 */
export const getSendKeyProps = (onSend: () => void) => ({
  onKeyPress: (event: TextInputKeyPressEvent) => {
    const { key, nativeEvent, preventDefault, shiftKey } = event as unknown as KeyboardEvent;
    if (key !== "Enter" || shiftKey || nativeEvent.isComposing) return;
    preventDefault.call(event);
    onSend();
  },
});
