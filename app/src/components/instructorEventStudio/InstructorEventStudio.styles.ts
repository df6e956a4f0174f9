import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  container: { backgroundColor: "#000000", flex: 1 },
  preview: StyleSheet.absoluteFill,
});
