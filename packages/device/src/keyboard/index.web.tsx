import { type DimensionValue, ScrollView, StyleSheet, View } from "react-native";
import type { KeyboardFormComponent, KeyboardSpacerComponent } from "./types";

const styles = StyleSheet.create({
  // The simulated phone sets it. For its own keyboard a browser makes room itself.
  room: { height: "var(--keyboard-height)" as DimensionValue },
});

const room = <View style={styles.room} />;

export const KeyboardSpacer: KeyboardSpacerComponent = () => room;

export const KeyboardForm: KeyboardFormComponent = ({ footer, ...props }) => (
  <>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    {footer}
    {room}
  </>
);
