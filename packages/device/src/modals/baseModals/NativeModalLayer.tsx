import { useEffect, useEffectEvent } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import type { FullScreenModalProps } from "../types";
import { announceTitle } from "./announceTitle";

const styles = StyleSheet.create({ layer: { flex: 1 } });

const OpenModalLayer = ({ children, ...props }: FullScreenModalProps) => {
  const handleOpen = useEffectEvent(() => {
    // Close the keyboard, which may cover the buttons. A modal closes it automatically, but a layer doesn't.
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
 * Renders a modal that is inside another modal on an iPhone. It is a layer above all modals, but not a native modal itself. If
 * two native modals, one inside the other, closed at the same time, the iPhone would only close the inner one, and the app would
 * no longer respond to presses.
 */
export const NativeModalLayer = (props: FullScreenModalProps) =>
  props.visible && <OpenModalLayer {...props} />;
