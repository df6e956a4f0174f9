import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  button: { alignSelf: "center", bottom: 18, position: "absolute" },
  // It takes the room that a scroll view would take.
  container: { flexGrow: 1, flexShrink: 1 },
});
