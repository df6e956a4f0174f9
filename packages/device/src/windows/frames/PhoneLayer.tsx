import { useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import type { PhoneWindowProps } from "../types";

const styles = StyleSheet.create({ layer: { flex: 1 } });

const OpenLayer = ({ children }: Pick<PhoneWindowProps, "children">) => {
  // A window would send it away, and it may cover the buttons.
  useEffect(Keyboard.dismiss, []);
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
export const PhoneLayer = ({ children, visible }: PhoneWindowProps) =>
  visible && <OpenLayer>{children}</OpenLayer>;
