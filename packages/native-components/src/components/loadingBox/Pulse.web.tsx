import { StyleSheet, View } from "react-native";
import { MAX_OPACITY, MIN_OPACITY, PULSE_TIME, type PulseProps } from "./LoadingBox.utils";

/** A CSS animation runs outside of the JavaScript thread, which is busiest while content loads. */
const styles = StyleSheet.create({
  pulse: {
    animationDirection: "alternate",
    animationDuration: `${PULSE_TIME}ms`,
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
