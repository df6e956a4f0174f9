import { useRef } from "react";
import type { GestureResponderEvent } from "react-native";

/**
 * Returns a function that measures how far a touch is from the left edge of a bar. On Android, `locationX` is relative to the
 * view below the finger, which can change during a drag. When the touch starts, that view is always the bar, so the position of
 * the bar is stored then.
 */
export const useGetTouchOffset = () => {
  const barLeft = useRef(0);
  return ({ nativeEvent }: GestureResponderEvent, isStart: boolean): number => {
    if (isStart) barLeft.current = nativeEvent.pageX - nativeEvent.locationX;
    return nativeEvent.pageX - barLeft.current;
  };
};
