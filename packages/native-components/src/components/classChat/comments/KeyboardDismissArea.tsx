import { type PropsWithChildren, useRef } from "react";
import { Keyboard, type StyleProp, type ViewStyle } from "react-native";
import { Touchable } from "../../touchable";

type KeyboardDismissAreaProps = PropsWithChildren<{
  isFieldFocused: boolean;
  onTouch: () => void;
  style: StyleProp<ViewStyle>;
}>;

/** Room without controls. A touch there leaves the field first, and means the video only when there was none to leave. */
export const KeyboardDismissArea = ({
  children,
  isFieldFocused,
  onTouch,
  style,
}: KeyboardDismissAreaProps) => {
  // A browser takes the focus from the field before the touch has ended.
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
