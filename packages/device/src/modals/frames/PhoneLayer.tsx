import { useEffect, useEffectEvent } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import type { FullScreenModalProps } from "../types";
import { announceTitle } from "./announceTitle";

const styles = StyleSheet.create({ layer: { flex: 1 } });

const OpenLayer = ({ children, ...props }: FullScreenModalProps) => {
  const handleOpen = useEffectEvent(() => {
    // A window would send it away, and it may cover the buttons.
    Keyboard.dismiss();
    announceTitle(props);
  });
  useEffect(() => handleOpen(), []);
  return (
    <FullWindowOverlay>
      <View style={styles.layer}>{children}</View>
    </FullWindowOverlay>
  );
};

/**
 * Lies over all windows of an iPhone without being one. Of two windows that close at once, one inside the other, the phone
 * closes only the upper one, and the app would take no more presses.
 */
export const PhoneLayer = (props: FullScreenModalProps) => props.visible && <OpenLayer {...props} />;
