import { StyleSheet, View, type ViewProps } from "react-native";

/** Covers the screen that it stands in, above all that comes before it. Its caller lays out what it holds. */
export const Overlay = ({ style, ...props }: ViewProps) => (
  // An empty one covers, too. Android leaves out what only takes room, unless it is told to keep it.
  <View collapsable={false} style={[StyleSheet.absoluteFill, style]} {...props} />
);
