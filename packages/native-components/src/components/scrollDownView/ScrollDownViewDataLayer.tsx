import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { ScrollDownView } from "./ScrollDownView";
import { isCloseToBottom, type ScrollPosition } from "./ScrollDownView.utils";

type ScrollDownViewDataLayerProps = {
  /** How far from its end the content counts as scrolled to it. */
  buffer?: number;
  children?: ReactNode;
};

/** For content that grows at its end: while that is out of sight, a button leads there. */
export const ScrollDownViewDataLayer = ({ buffer = 50, ...props }: ScrollDownViewDataLayerProps) => {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const position = useRef<ScrollPosition>({
    contentOffset: { y: 0 },
    contentSize: { height: 0 },
    layoutMeasurement: { height: 0 },
  });
  // Until the heights are known there is nothing to scroll to.
  const [isAtBottom, setIsAtBottom] = useState(true);
  const onMeasure = (change: Partial<ScrollPosition>) => {
    position.current = { ...position.current, ...change };
    setIsAtBottom(isCloseToBottom({ buffer, nativeEvent: position.current }));
  };
  return (
    <ScrollDownView {...props} isAtBottom={isAtBottom} onMeasure={onMeasure} scrollViewRef={scrollViewRef} />
  );
};
