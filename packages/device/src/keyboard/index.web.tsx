import { useEffect, useState } from "react";
import { type DimensionValue, ScrollView, StyleSheet, View } from "react-native";
import { getSimulatedPhone } from "../simulator";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import type { KeyboardFormComponent, KeyboardSpacerComponent, UseIsTyping } from "./types";

const styles = StyleSheet.create({
  // The simulated phone sets `--keyboard-height`. For a real keyboard, the browser makes room by itself.
  spacer: { height: "var(--keyboard-height)" as DimensionValue },
});

const spacer = <View style={styles.spacer} />;

export const KeyboardSpacer: KeyboardSpacerComponent = () => spacer;

export const KeyboardForm: KeyboardFormComponent = ({ footer, ...props }) => (
  <>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    {footer}
    {spacer}
  </>
);

/** In a browser, the focus is enough until the simulated phone closes its keyboard. */
export const useIsTyping: UseIsTyping = (isFocused) => {
  const [isKeyboardClosed, setIsKeyboardClosed] = useState(false);
  useEffect(
    () =>
      subscribeWhenLoaded(getSimulatedPhone("Keyboard"), (phone) =>
        phone.subscribe("keyboardHeight", (height) => setIsKeyboardClosed(height === 0)),
      ),
    [],
  );
  return isFocused && !isKeyboardClosed;
};
