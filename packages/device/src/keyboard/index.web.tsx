import { type DimensionValue, ScrollView, StyleSheet, View } from "react-native";
import type { KeyboardFormComponent, KeyboardSpacerComponent } from "./types";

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
