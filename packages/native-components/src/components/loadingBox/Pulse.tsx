import { useEffect, useState } from "react";
import { Animated, Easing } from "react-native";
import { MAX_OPACITY, MIN_OPACITY, PULSE_MS, type PulseProps } from "./LoadingBox.utils";

export const Pulse = ({ children, style }: PulseProps) => {
  const [opacity] = useState(() => new Animated.Value(MAX_OPACITY));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        duration: PULSE_MS,
        easing: Easing.linear,
        toValue,
        useNativeDriver: true,
      });
    const pulse = Animated.loop(Animated.sequence([fadeTo(MIN_OPACITY), fadeTo(MAX_OPACITY)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
};
