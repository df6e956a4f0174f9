import { StyleSheet, View, type ViewProps } from "react-native";

const styles = StyleSheet.create({
  overlay: { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 },
});

/** Covers the screen that it stands in, above all that comes before it. Its caller lays out what it holds. */
export const Overlay = ({ style, ...props }: ViewProps) => (
  <View style={[styles.overlay, style]} {...props} />
);
