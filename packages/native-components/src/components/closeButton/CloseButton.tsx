/*
 * Renders a cross in a ring that follows the theme. Callers can change the ring with `style` and
 * the cross with `iconStyle`.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { assets } from "../../assets";
import { useThemeStyles } from "../../hooks/useTheme";
import { Picture, type PictureStyle } from "../picture";
import { Touchable } from "../touchable";
import { stylesheets } from "./CloseButton.styles";

type CloseButtonProps = {
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Set `tintColor` to change the color of the cross. */
  iconStyle?: StyleProp<PictureStyle>;
};

export const CloseButton = ({ disabled, iconStyle, onPress, style }: CloseButtonProps) => {
  const themed = useThemeStyles(stylesheets);
  // `hitSlop` adds 5 points on each side, so the 34-point circle reacts to touches in an area of
  // 44 by 44.
  return (
    <Touchable
      aria-label="Close"
      disabled={disabled}
      hitSlop={5}
      onPress={onPress}
      style={themed(["circle", disabled && "circleDisabled"], style)}
    >
      <Picture height={16} source={assets.close} style={iconStyle} width={16} />
    </Touchable>
  );
};
