import { useEffect, useEffectEvent } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useFirstTap } from "../../hooks/useFirstTap";
import { Touchable } from "../touchable";

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> };

/** What lies behind a window and closes it. */
export const Backdrop = ({ onPress, style }: BackdropProps) => {
  const onFirstTap = useFirstTap();
  // The tap that opened the window may be the first of a double one.
  const countOpener = useEffectEvent(() => onFirstTap(() => {}));
  useEffect(() => countOpener(), []);
  return (
    <Touchable
      activeOpacity={1}
      aria-label="Dismiss"
      focusable={false}
      onPress={() => onFirstTap(() => onPress?.())}
      style={style}
    />
  );
};
