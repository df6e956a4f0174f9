import { StyleSheet, Text, View } from "react-native";
import type { StyledProps } from ".";

const styles = StyleSheet.create({
  box: { alignItems: "center", backgroundColor: "#303030", justifyContent: "center", padding: 16 },
  text: { color: "#ffffff", textAlign: "center" },
});

/** Says in a view's place why it shows nothing. */
export const Notice = ({ style, text }: StyledProps & { text: string }) => (
  <View style={[styles.box, style]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);
