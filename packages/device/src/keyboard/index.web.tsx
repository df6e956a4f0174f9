import { type DimensionValue, ScrollView, StyleSheet, View } from "react-native";
import type { KeyboardFormComponent, KeyboardSpacerComponent } from "./types";

const styles = StyleSheet.create({
  // The simulated phone sets this variable to the height of its keyboard. For a real keyboard, the browser makes room itself.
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
