import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  date: { fontSize: 10, marginTop: 3, opacity: 0.8 },
  names: { flexShrink: 1, marginLeft: 8, marginTop: 3 },
  reviewer: { flexDirection: "row" },
  stars: { gap: 4, marginBottom: 5, marginTop: 16 },
  text: { marginTop: 5 },
});
