import type { MouseEvent } from "react";
import type { GestureResponderEvent } from "react-native";
import { isRepeatedTap } from "./lastTap";

/** In a browser a press is a click. */
export const isAccidentalDoubleTap = (event: GestureResponderEvent): boolean => {
  const { detail, nativeEvent } = event as unknown as MouseEvent<Element, PointerEvent>;
  // Keys and screen readers press without a click that is counted.
  if (!detail) return false;
  // Browsers count a mouse's quick clicks by themselves, but not an iPhone's touches.
  if (nativeEvent.pointerType === "mouse") return detail % 2 === 0;
  const { pageX, pageY, timeStamp } = nativeEvent;
  return isRepeatedTap({ pageX, pageY, time: timeStamp });
};
