import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> };

/**
 * The area behind a modal, which closes the modal when pressed. It is hidden from screen readers because they would press
 * its middle, which the modal covers.
 */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <Touchable
    accessible={false}
    activeOpacity={1}
    aria-hidden
    focusable={false}
    onPress={onPress}
    style={style}
  />
);
