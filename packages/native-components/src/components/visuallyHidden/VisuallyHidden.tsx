import { StyleSheet } from "react-native";
import { Text } from "../text";

const styles = StyleSheet.create({
  // Screen readers skip text that has no size.
  text: { color: "transparent", height: 1, overflow: "hidden", position: "absolute", width: 1 },
});

/** Text for screen readers only. It says what others see, for example by a color or a dot. */
export const VisuallyHidden = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;
