import type { GestureResponderEvent } from "react-native";
import { isRepeatedTap } from "./lastTap";

/**
 * Whether a press is the second tap of a user who taps everything twice. The first tap may have been on a
 * different control.
 */
export const isAccidentalDoubleTap = ({ nativeEvent }: GestureResponderEvent): boolean => {
  const { pageX, pageY, timestamp } = nativeEvent;
  // Presses by a keyboard or a screen reader have no position, except on iPhones.
  return pageX !== undefined && isRepeatedTap({ pageX, pageY, time: timestamp });
};
