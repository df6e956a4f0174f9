import { useEffect, useState } from "react";
import { Animated, Easing } from "react-native";
import { MAX_OPACITY, MIN_OPACITY, PULSE_MS, type PulseProps } from "./LoadingBox.utils";

export const Pulse = ({ children, style }: PulseProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Use a single animation for both directions. React Native can't loop a sequence natively, so the pulse
    // would stand still while JavaScript is busy loading the content.
    const pulse = Animated.loop(
      Animated.timing(progress, {
        duration: 2 * PULSE_MS,
        easing: Easing.linear,
        toValue: 1,
        useNativeDriver: true,
      }),
    );
    pulse.start();
    return () => pulse.stop();
  }, [progress]);
  const opacity = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [MAX_OPACITY, MIN_OPACITY, MAX_OPACITY],
  });
  return (
    <Animated.View aria-hidden style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
};
