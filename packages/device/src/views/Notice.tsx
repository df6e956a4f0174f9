import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";

export type StyledProps = { style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  // In a low place, such as that of a field, all stands on one line.
  box: {
    alignContent: "center",
    alignItems: "center",
    backgroundColor: "#303030",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    padding: 16,
  },
  text: { color: "#ffffff", textAlign: "center" },
});

/** Says in a view's place why it shows nothing. */
export const Notice = ({ children, style, text }: PropsWithChildren<StyledProps & { text: string }>) => (
  <View style={[styles.box, style]}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);
