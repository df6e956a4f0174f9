import { useLayoutEffect } from "react";
import { useKeyboardHandler, useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import type { KeyboardSpacerComponent } from "./types";

/** It grows and shrinks with the keyboard, frame by frame. */
export const KeyboardSpacer: KeyboardSpacerComponent = () => {
  const { height: latest } = useReanimatedKeyboardAnimation();
  const height = useSharedValue(0);
  // A page may open while the keyboard stands.
  useLayoutEffect(() => height.set(-latest.get()), [height, latest]);
  const updateHeight = (event: { height: number }) => {
    "worklet";
    height.set(event.height);
  };
  useKeyboardHandler({ onEnd: updateHeight, onInteractive: updateHeight, onMove: updateHeight }, []);
  const style = useAnimatedStyle(() => ({ height: height.get() }));
  return <Animated.View style={style} />;
};
