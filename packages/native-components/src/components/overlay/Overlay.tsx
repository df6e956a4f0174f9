import { StyleSheet, View, type ViewProps } from "react-native";

/** Covers its parent view and everything that was rendered there before it. The caller lays out the content. */
export const Overlay = ({ style, ...props }: ViewProps) => (
  <View style={[StyleSheet.absoluteFill, style]} {...props} />
);
