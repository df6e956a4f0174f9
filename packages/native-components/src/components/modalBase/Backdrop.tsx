import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> };

/** What lies behind a window and closes it. A screen reader would press its middle, where the window is, so it finds none. */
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
