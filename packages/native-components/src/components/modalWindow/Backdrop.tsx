import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "../touchable";

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> };

/** What lies behind a window and closes it. */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <Touchable activeOpacity={1} aria-label="Dismiss" focusable={false} onPress={onPress} style={style} />
);
