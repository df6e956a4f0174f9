import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { Animated, type EasingFunction } from "react-native";

type SlideInProps = {
  /** In milliseconds. */
  delay: number;
  duration: number;
  children: ReactNode;
  easing?: EasingFunction;
  /** The offset from which the content slides in, in points. */
  from: { translateX: number } | { translateY: number };
};

/** Slides and fades in its content once, when it mounts. */
export const SlideIn = ({ children, delay, duration, easing, from }: SlideInProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  const startAnimation = useEffectEvent(() => {
    const animation = Animated.timing(progress, {
      delay,
      duration,
      easing,
      toValue: 1,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  });
  useEffect(() => startAnimation(), []);
  const interpolateOffset = (distance: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform =
    "translateX" in from
      ? [{ translateX: interpolateOffset(from.translateX) }]
      : [{ translateY: interpolateOffset(from.translateY) }];
  return <Animated.View style={{ opacity: progress, transform }}>{children}</Animated.View>;
};
