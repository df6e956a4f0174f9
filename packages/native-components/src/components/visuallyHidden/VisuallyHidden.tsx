import { StyleSheet } from "react-native";
import { Text } from "../text";

const styles = StyleSheet.create({
  // Screen readers pass over what has no size at all.
  text: { color: "transparent", height: 1, overflow: "hidden", position: "absolute", width: 1 },
});

/** For screen readers, in place of what others see by a colour, a dot or the side on which a text stands. */
export const VisuallyHidden = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;
