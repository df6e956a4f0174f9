import { useEffect, useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "../touchable";

/** Milliseconds in which the second tap of a double one on the opener may still come. */
const DOUBLE_TAP_TIME = 300;

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> };

/** What lies behind a window and closes it. */
export const Backdrop = ({ onPress, style }: BackdropProps) => {
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = Date.now();
  }, []);
  return (
    <Touchable
      activeOpacity={1}
      aria-label="Dismiss"
      focusable={false}
      onPress={() => {
        if (Date.now() - shownAt.current >= DOUBLE_TAP_TIME) onPress?.();
      }}
      style={style}
    />
  );
};
