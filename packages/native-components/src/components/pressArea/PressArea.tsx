import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type PressAreaProps = {
  children: ReactNode;
  /** Stops presses from reaching the pressable area around this one, even if there is no `onPress`. */
  blocksPresses?: boolean;
  /** Without `onPress`, a press reaches whatever surrounds the area. For example, it dismisses the keyboard. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * A pressable area that contains other controls. Screen readers can't reach a button inside another button, so for them the area
 * isn't a control. One of the controls inside has to lead to the same place.
 */
export const PressArea = ({ children, blocksPresses = false, onPress, style }: PressAreaProps) =>
  onPress || blocksPresses ? (
    <Touchable
      accessibilityRole="none"
      accessible={false}
      activeOpacity={onPress ? 0.8 : 1}
      focusable={false}
      onPress={onPress}
      style={style}
    >
      {children}
    </Touchable>
  ) : (
    <View style={style}>{children}</View>
  );
