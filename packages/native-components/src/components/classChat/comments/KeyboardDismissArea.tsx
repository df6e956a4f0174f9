import { type PropsWithChildren, useRef } from "react";
import { Keyboard, type StyleProp, type ViewStyle } from "react-native";
import { Touchable } from "../../touchable";

export type TouchProps = { isTyping: boolean; onTouch: () => void };

type KeyboardDismissAreaProps = PropsWithChildren<TouchProps & { style?: StyleProp<ViewStyle> }>;

/**
 * An area of the chat without controls. While the user is typing, a touch closes the keyboard. Otherwise it
 * calls `onTouch`, because the touch is meant for the video behind the chat.
 */
export const KeyboardDismissArea = ({ children, isTyping, onTouch, style }: KeyboardDismissAreaProps) => {
  // Whether the user was typing when the touch started. In a browser, the field loses focus before the touch
  // ends.
  const wasTyping = useRef(false);
  return (
    <Touchable
      accessibilityRole="none"
      accessible={false}
      activeOpacity={1}
      delayPressIn={0}
      focusable={false}
      onPress={() => {
        if (wasTyping.current) Keyboard.dismiss();
        else onTouch();
      }}
      onPressIn={() => {
        wasTyping.current = isTyping;
      }}
      style={style}
    >
      {children}
    </Touchable>
  );
};
