import { useRef } from "react";
import type { GestureResponderEvent } from "react-native";

/**
 * Returns a function that measures how far a touch is from the left edge of a bar. Only the start of a touch
 * has a reliable `locationX`. Later, Android measures it from the view below the finger, which may not be the
 * bar.
 */
export const useGetTouchOffset = () => {
  const barLeft = useRef(0);
  return ({ nativeEvent }: GestureResponderEvent, isStart: boolean): number => {
    if (isStart) barLeft.current = nativeEvent.pageX - nativeEvent.locationX;
    return nativeEvent.pageX - barLeft.current;
  };
};
