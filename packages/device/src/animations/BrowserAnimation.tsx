import { useImperativeHandle, useState } from "react";
import { Animated } from "react-native";
import type { AnimationProps } from "./types";

/** Shows a still picture instead of the animation. `play` makes the picture grow for a moment. */
export const BrowserAnimation = ({ children, ref, style }: AnimationProps) => {
  const [scale] = useState(() => new Animated.Value(1));
  useImperativeHandle(ref, () => ({
    play: () => {
      scale.setValue(1.4);
      Animated.spring(scale, { toValue: 1, useNativeDriver: false }).start();
    },
    reset: () => scale.setValue(1),
  }));
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
