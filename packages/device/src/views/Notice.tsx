import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";

export type StyledProps = { style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  // In a low view, such as a card field, the text and the button fit on one line.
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

/** Explains, in place of a view, why the view isn't shown. */
export const Notice = ({ children, style, text }: PropsWithChildren<StyledProps & { text: string }>) => (
  <View style={[styles.box, style]}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);
