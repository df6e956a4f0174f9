import type { PropsWithChildren } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";

export type StyledProps = { style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  // Put the text and the button on one line if there is room. The notice then fits into a low view, such as a
  // card field.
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

/** Shows a message in place of a view, to explain why the view is missing. */
export const Notice = ({ children, style, text }: PropsWithChildren<StyledProps & { text: string }>) => (
  <View style={[styles.box, style]}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);
