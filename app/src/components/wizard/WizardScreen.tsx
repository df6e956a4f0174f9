import { SystemBars } from "@quorvale/device";
import { topPadding } from "@quorvale/native-components/src/utilities/safeArea";
import { type ReactNode, useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { styles } from "./Wizard.styles";

type WizardScreenProps = {
  children: ReactNode;
  /** The background of each step. */
  colors: readonly string[];
  hasProgressBar?: boolean;
  index: number;
};

/** The whole screen in the colour of the current step, with a bar that says how far the person has come. */
export const WizardScreen = ({ children, colors, hasProgressBar = true, index }: WizardScreenProps) => {
  const insets = useSafeAreaInsets();
  const [progress] = useState(() => new Animated.Value(index));
  useEffect(() => {
    const move = Animated.timing(progress, { duration: 300, toValue: index, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [index, progress]);
  const inputRange = colors.map((_, step) => step);
  const backgroundColor = progress.interpolate({ inputRange, outputRange: [...colors] });
  const width = progress.interpolate({
    inputRange,
    outputRange: inputRange.map((step) => `${((step + 1) / colors.length) * 100}%`),
  });
  return (
    <Animated.View style={[styles.screen, { backgroundColor, paddingTop: topPadding({ insets }) }]}>
      <SystemBars content="light" />
      <View style={[styles.track, !hasProgressBar && { opacity: 0 }]}>
        <Animated.View style={[styles.fill, { width }]} />
      </View>
      {children}
    </Animated.View>
  );
};
