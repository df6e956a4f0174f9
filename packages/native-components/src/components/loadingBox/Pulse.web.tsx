import { StyleSheet, View } from "react-native";
import { MAX_OPACITY, MIN_OPACITY, PULSE_MS, type PulseProps } from "./LoadingBox.utils";

/** A CSS animation stays smooth while JavaScript is busy loading the content. */
const styles = StyleSheet.create({
  pulse: {
    animationDirection: "alternate",
    animationDuration: `${PULSE_MS}ms`,
    animationIterationCount: "infinite",
    animationKeyframes: { from: { opacity: MAX_OPACITY }, to: { opacity: MIN_OPACITY } },
    animationTimingFunction: "linear",
  } as object,
});

export const Pulse = ({ children, style }: PulseProps) => (
  <View aria-hidden style={[style, styles.pulse]}>
    {children}
  </View>
);
