import { useLayoutEffect } from "react";
import { useKeyboardHandler, useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import type { KeyboardSpacerComponent } from "./types";

/** Follows the keyboard's height frame by frame. */
export const KeyboardSpacer: KeyboardSpacerComponent = () => {
  const { height: latest } = useReanimatedKeyboardAnimation();
  const height = useSharedValue(0);
  // A screen may mount while the keyboard is already open.
  useLayoutEffect(() => height.set(-latest.get()), [height, latest]);
  const updateHeight = (event: { height: number }) => {
    "worklet";
    height.set(event.height);
  };
  useKeyboardHandler({ onEnd: updateHeight, onInteractive: updateHeight, onMove: updateHeight }, []);
  const style = useAnimatedStyle(() => ({ height: height.get() }));
  return <Animated.View style={style} />;
};
