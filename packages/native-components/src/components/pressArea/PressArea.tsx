import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type PressAreaProps = {
  children: ReactNode;
  /** Keeps presses from the area around it, though they do nothing here. */
  blocksPresses?: boolean;
  /** Without it presses mean what lies around, such as the keyboard, which they put away. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * An area that takes presses beside the controls in it. A screen reader finds no button within another, so that for it the
 * area is none: something in there has to lead to the same place.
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
