import { StyleSheet, View, type ViewProps } from "react-native";

/** A layer that covers its parent view and everything that was rendered in that view before. The caller lays out the content. */
export const Overlay = ({ style, ...props }: ViewProps) => (
  <View style={[StyleSheet.absoluteFill, style]} {...props} />
);
