import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> };

/**
 * The area behind a modal. Pressing it closes the modal. The backdrop is hidden from screen readers, because
 * they press the middle of an element, which the modal covers here.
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
