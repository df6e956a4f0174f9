import { StyleSheet } from "react-native";
import { Text } from "../text";

const styles = StyleSheet.create({
  // Screen readers skip texts that have no size.
  text: { color: "transparent", height: 1, overflow: "hidden", position: "absolute", width: 1 },
});

/** A text for screen readers only. It replaces what other users see from a color, a dot or the side on which a text stands. */
export const VisuallyHidden = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;
