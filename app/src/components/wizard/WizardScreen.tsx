/*
 * Turns the step index into one animated number, from which both the background color and the
 * width of the progress bar are derived, so the two always move together.
 */
import { SystemBars } from "@quorvale/device";
import { topPadding } from "@quorvale/native-components/src/utilities/safeArea";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { styles } from "./Wizard.styles";

type WizardScreenProps = {
  children: ReactNode;
  /** The background colors of the steps. */
  colors: readonly string[];
  /**
   * If false, the bar is only made transparent. It keeps its space, so the content below doesn't
   * shift.
   */
  hasProgressBar?: boolean;
  /**
   * Counts from 0 and has to be a position in colors.
   */
  stepIndex: number;
};

/** Fills the screen with the color of the current step. A bar at the top shows the user's progress. */
export const WizardScreen = ({ children, colors, hasProgressBar = true, stepIndex }: WizardScreenProps) => {
  const insets = useSafeAreaInsets();
  // Starts at the step shown first, so opening the wizard animates nothing. The state keeps the
  // same value across renders.
  const [progress] = useState(() => new Animated.Value(stepIndex));
  // The native driver can't animate width, so this runs in JavaScript. The cleanup stops a running
  // animation before the next one starts or the screen unmounts.
  useEffect(() => {
    const animation = Animated.timing(progress, {
      duration: 300,
      toValue: stepIndex,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [stepIndex, progress]);
  // Interpolation needs at least two points, so colors must have two or more entries.
  const inputRange = colors.map((_, step) => step);
  const backgroundColor = progress.interpolate({ inputRange, outputRange: [...colors] });
  // With 4 colors, step 0 fills 25% and step 3 fills 100%. Halfway from step 0 to step 1, the bar
  // is at 37.5%.
  const width = progress.interpolate({
    inputRange,
    outputRange: inputRange.map((step) => `${((step + 1) / colors.length) * 100}%`),
  });
  return (
    <Animated.View style={[styles.screen, { backgroundColor, paddingTop: topPadding({ insets }) }]}>
      <SystemBars content="light" />
      <View style={[styles.progressTrack, !hasProgressBar && { opacity: 0 }]}>
        <Animated.View style={[styles.progressFill, { width }]} />
      </View>
      {children}
    </Animated.View>
  );
};
