import type { GestureResponderEvent } from "react-native";
import { isRepeatedTap } from "./lastTap";

/** Whether a press is the second tap of people who tap everything twice, on whatever control the first one was. */
export const isAccidentalDoubleTap = ({ nativeEvent }: GestureResponderEvent): boolean => {
  const { pageX, pageY, timestamp } = nativeEvent;
  // Keys and screen readers press without a place. Only an iPhone touches the screen for them.
  return pageX !== undefined && isRepeatedTap({ pageX, pageY, time: timestamp });
};
