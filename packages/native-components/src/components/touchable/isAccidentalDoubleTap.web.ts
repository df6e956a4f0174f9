import type { MouseEvent } from "react";
import type { GestureResponderEvent } from "react-native";
import { isRepeatedTap } from "./lastTap";

/**
 * Whether a press is the second tap of a user who taps everything twice. In browsers, a press is a click
 * event.
 */
export const isAccidentalDoubleTap = (event: GestureResponderEvent): boolean => {
  const { detail, nativeEvent } = event as unknown as MouseEvent<Element, PointerEvent>;
  // Clicks by a keyboard or a screen reader have a `detail` of 0.
  if (!detail) return false;
  // For a mouse, `detail` counts quick clicks: every even click is the second of a double click. This doesn't
  // work for touches on an iPhone.
  if (nativeEvent.pointerType === "mouse") return detail % 2 === 0;
  const { pageX, pageY, timeStamp } = nativeEvent;
  return isRepeatedTap({ pageX, pageY, time: timeStamp });
};
