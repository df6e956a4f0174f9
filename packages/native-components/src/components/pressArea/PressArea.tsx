import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type PressAreaProps = {
  children: ReactNode;
  /** Stops presses from reaching the pressable area around this one, even without `onPress`. */
  blocksPresses?: boolean;
  /**
   * Without `onPress`, presses reach the elements around this area. For example, they can dismiss the
   * keyboard.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * A pressable area that contains other controls. Screen readers only find the controls inside, not the area
 * itself. So one of these controls has to do the same as a press on the area.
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
