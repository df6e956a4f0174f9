import { useIsOpen } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Touchable, type TouchableProps } from "../touchable";

const PRESSED_SCALE = 0.95;
const SHRINK_MS = 100;

const styles = StyleSheet.create({
  // The radius rounds the focus outline in browsers.
  touchArea: { borderRadius: 24, maxWidth: "100%" },
});

/** The props that all shrinking buttons accept from their callers. */
export type PressProps = Pick<
  TouchableProps,
  "accessibilityRole" | "aria-expanded" | "aria-label" | "aria-selected" | "onPress"
> & { isDisabled?: boolean | null };

type ShrinkingTouchableProps = Omit<TouchableProps, "activeOpacity" | "onPressIn" | "onPressOut"> & {
  /** The style of the visible part, which shrinks. The touch area around it keeps its size. */
  frameStyle: StyleProp<ViewStyle>;
  pressedFrameStyle?: StyleProp<ViewStyle>;
};

/** A control that shrinks slightly while it is pressed. */
export const ShrinkingTouchable = ({
  children,
  frameStyle,
  pressedFrameStyle,
  style,
  ...props
}: ShrinkingTouchableProps) => {
  // Null until the first touch, so that a button isn't animated when it mounts.
  const [isTouched, { setClosed, setOpen }] = useIsOpen(null);
  const [scale] = useState(() => new Animated.Value(1));
  const isPressed = isTouched && !props.disabled;
  useEffect(() => {
    if (isPressed === null) return undefined;
    const toValue = isPressed ? PRESSED_SCALE : 1;
    const animation = Animated.timing(scale, { duration: SHRINK_MS, toValue, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [isPressed, scale]);
  return (
    <Touchable
      {...props}
      activeOpacity={1}
      delayPressIn={0}
      onPressIn={setOpen}
      onPressOut={setClosed}
      style={[styles.touchArea, style]}
    >
      <Animated.View style={[frameStyle, isPressed && pressedFrameStyle, { transform: [{ scale }] }]}>
        {children}
      </Animated.View>
    </Touchable>
  );
};
