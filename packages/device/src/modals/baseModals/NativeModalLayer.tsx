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
 * Renders a modal inside another modal on an iPhone, as a layer above everything. Don't use a native modal
 * here. If both modals closed at the same time, the app would no longer respond to presses.
 */
export const NativeModalLayer = (props: FullScreenModalProps) =>
  props.visible && <OpenModalLayer {...props} />;
