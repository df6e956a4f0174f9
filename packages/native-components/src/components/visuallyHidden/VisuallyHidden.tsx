import { StyleSheet } from "react-native";
import { Text } from "../text";

const styles = StyleSheet.create({
  // Screen readers skip text that has no size.
  text: { color: "transparent", height: 1, overflow: "hidden", position: "absolute", width: 1 },
});

/** Text for screen readers only. It says what other users recognize by a color, a dot or the side on which a message stands. */
export const VisuallyHidden = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;
