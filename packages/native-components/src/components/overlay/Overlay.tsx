import { StyleSheet, View, type ViewProps } from "react-native";

/** Covers the screen that it stands in, above all that comes before it. Its caller lays out what it holds. */
export const Overlay = ({ style, ...props }: ViewProps) => (
  <View style={[StyleSheet.absoluteFill, style]} {...props} />
);
