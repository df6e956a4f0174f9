import { type PropsWithChildren, useRef } from "react";
import { Keyboard, type StyleProp, type ViewStyle } from "react-native";
import { Touchable } from "../../touchable";

type KeyboardDismissAreaProps = PropsWithChildren<{
  isFieldFocused: boolean;
  onTouch: () => void;
  style: StyleProp<ViewStyle>;
}>;

/**
 * An area of the chat without controls. While the user is typing, a touch closes the keyboard. Otherwise it
 * calls `onTouch`, because the touch is meant for the video behind the chat.
 */
export const KeyboardDismissArea = ({
  children,
  isFieldFocused,
  onTouch,
  style,
}: KeyboardDismissAreaProps) => {
  // Whether the text field had focus when the touch started. In a browser, the field loses focus before the
  // touch ends.
  const wasFieldFocused = useRef(false);
  return (
    <Touchable
      accessibilityRole="none"
      accessible={false}
      activeOpacity={1}
      delayPressIn={0}
      focusable={false}
      onPress={() => {
        if (wasFieldFocused.current) Keyboard.dismiss();
        else onTouch();
      }}
      onPressIn={() => {
        wasFieldFocused.current = isFieldFocused;
      }}
      style={style}
    >
      {children}
    </Touchable>
  );
};
