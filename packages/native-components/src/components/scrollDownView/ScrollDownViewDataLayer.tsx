import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { ScrollDownView } from "./ScrollDownView";
import { isCloseToBottom, type ScrollPosition } from "./ScrollDownView.utils";

type ScrollDownViewDataLayerProps = {
  /** Within this distance from the end, in points, the button that scrolls there stays hidden. */
  buffer?: number;
  children?: ReactNode;
};

/**
 * A scroll view for content that grows at the end. While the end is out of view, a button appears that
 * scrolls to it.
 */
export const ScrollDownViewDataLayer = ({ buffer = 50, ...props }: ScrollDownViewDataLayerProps) => {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const position = useRef<ScrollPosition>({
    contentOffset: { y: 0 },
    contentSize: { height: 0 },
    layoutMeasurement: { height: 0 },
  });
  // Starts as true, so that the button stays hidden until the heights are known.
  const [isAtBottom, setIsAtBottom] = useState(true);
  const onMeasure = (change: Partial<ScrollPosition>) => {
    position.current = { ...position.current, ...change };
    setIsAtBottom(isCloseToBottom({ buffer, nativeEvent: position.current }));
  };
  return (
    <ScrollDownView {...props} isAtBottom={isAtBottom} onMeasure={onMeasure} scrollViewRef={scrollViewRef} />
  );
};
