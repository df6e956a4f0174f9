import { Animated } from "react-native";

/** Where the label stands, in points from the field's top: above the text, or in its place. */
export const LABEL_TOPS = { down: 26, up: 10 } as const;

const DURATION = 100;

export const getLabelTop = (isLabelUp: boolean): number => LABEL_TOPS[isLabelUp ? "up" : "down"];

export const generateAnimation =
  ({ isLabelUp, labelTopAnimation }: { isLabelUp: boolean; labelTopAnimation: Animated.Value }) =>
  (): void =>
    Animated.timing(labelTopAnimation, {
      duration: DURATION,
      toValue: getLabelTop(isLabelUp),
      useNativeDriver: false,
    }).start();
