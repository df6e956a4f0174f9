import { Animated } from "react-native";

/**
 * The label's distance from the top of the field, in points. `up` is above the typed text, and `down` is on
 * the line of that text.
 */
export const LABEL_TOPS = { down: 26, up: 10 } as const;

const DURATION_MS = 100;

export const getLabelTop = (isLabelUp: boolean): number => LABEL_TOPS[isLabelUp ? "up" : "down"];

export const generateAnimation =
  ({ isLabelUp, labelTopAnimation }: { isLabelUp: boolean; labelTopAnimation: Animated.Value }) =>
  (): void =>
    Animated.timing(labelTopAnimation, {
      duration: DURATION_MS,
      toValue: getLabelTop(isLabelUp),
      useNativeDriver: false,
    }).start();
