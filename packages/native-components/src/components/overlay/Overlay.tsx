import { StyleSheet, View, type ViewProps } from "react-native";

/** A layer that covers its parent view, including everything that was rendered there before. */
export const Overlay = ({ style, ...props }: ViewProps) => (
  <View style={[StyleSheet.absoluteFill, style]} {...props} />
);
