import { StyleSheet, Text, TouchableOpacity } from "react-native";
import { Notice, type StyledProps } from "./Notice";

const styles = StyleSheet.create({
  box: { paddingVertical: 0 },
  button: { justifyContent: "center", minHeight: 44, paddingHorizontal: 16 },
  text: { color: "#5c9dff", fontWeight: "600" },
});

/** Shown in place of a view that couldn't be loaded. The button loads the view again. */
export const RetryNotice = ({ onRetry, style }: StyledProps & { onRetry: () => void }) => (
  <Notice style={[styles.box, style]} text="Something went wrong">
    <TouchableOpacity accessibilityRole="button" onPress={onRetry} style={styles.button}>
      <Text style={styles.text}>Try Again</Text>
    </TouchableOpacity>
  </Notice>
);
