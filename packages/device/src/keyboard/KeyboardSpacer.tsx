import { useLayoutEffect } from "react";
import { useKeyboardHandler, useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import type { KeyboardSpacerComponent } from "./types";

/** An empty view that is as high as the keyboard at any moment, even while the keyboard slides in or out. */
export const KeyboardSpacer: KeyboardSpacerComponent = () => {
  const { height: latest } = useReanimatedKeyboardAnimation();
  const height = useSharedValue(0);
  // Start with the keyboard's current height, because the keyboard may already be open.
  useLayoutEffect(() => height.set(-latest.get()), [height, latest]);
  const updateHeight = (event: { height: number }) => {
    "worklet";
    height.set(event.height);
  };
  useKeyboardHandler({ onEnd: updateHeight, onInteractive: updateHeight, onMove: updateHeight }, []);
  const style = useAnimatedStyle(() => ({ height: height.get() }));
  return <Animated.View style={style} />;
};
