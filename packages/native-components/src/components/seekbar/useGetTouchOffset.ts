import { useRef } from "react";
import type { GestureResponderEvent } from "react-native";

/**
 * Reads how far from the left edge of a bar a touch is. Where a finger has moved, Android measures `locationX` from whatever it
 * is over by then: only at the start of a touch is that the bar.
 */
export const useGetTouchOffset = () => {
  const barLeft = useRef(0);
  return ({ nativeEvent }: GestureResponderEvent, isStart: boolean): number => {
    if (isStart) barLeft.current = nativeEvent.pageX - nativeEvent.locationX;
    return nativeEvent.pageX - barLeft.current;
  };
};
