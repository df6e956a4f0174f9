import { type ReactNode, useEffect, useState } from "react";
import { Animated } from "react-native";
import { stylesheets } from "./ExploreMap.styles";

type SlidingPanelProps = {
  /** The distance between the content and the bottom of the screen. Null hides the content. */
  bottom: number | null;
  children: ReactNode;
  height: number;
};

/** How long the panel takes to slide in or out, in milliseconds. */
const SLIDE_MS = 200;

/** Slides its content in and out at the bottom of the screen, and unmounts it while it is hidden. */
export const SlidingPanel = ({ bottom, children, height }: SlidingPanelProps) => {
  const targetPosition = bottom ?? -height - 50;
  const [position] = useState(() => new Animated.Value(targetPosition));
  const [isHidden, setIsHidden] = useState(bottom === null);
  if (bottom !== null && isHidden) setIsHidden(false);
  useEffect(() => {
    const animation = Animated.timing(position, {
      duration: SLIDE_MS,
      toValue: targetPosition,
      useNativeDriver: false,
    });
    animation.start(({ finished }) => {
      if (finished) setIsHidden(bottom === null);
    });
    return () => animation.stop();
  }, [bottom, position, targetPosition]);
  return (
    <Animated.View
      pointerEvents={bottom === null ? "none" : "box-none"}
      style={[stylesheets.main.slide, { transform: [{ translateY: Animated.multiply(position, -1) }] }]}
    >
      {!isHidden && children}
    </Animated.View>
  );
};
