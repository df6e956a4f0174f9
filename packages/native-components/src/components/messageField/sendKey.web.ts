import type { KeyboardEvent } from "react";
import type { TextInputKeyPressEvent } from "react-native";

/**
 * Makes the Enter key send the text. Shift+Enter starts a new line. With `onSubmitEditing`, the field would
 * lose the focus in browsers.
 */
export const getSendKeyProps = (onSend: () => void) => ({
  onKeyPress: (event: TextInputKeyPressEvent) => {
    const { key, nativeEvent, preventDefault, shiftKey } = event as unknown as KeyboardEvent;
    if (key !== "Enter" || shiftKey || nativeEvent.isComposing) return;
    preventDefault.call(event);
    onSend();
  },
});
