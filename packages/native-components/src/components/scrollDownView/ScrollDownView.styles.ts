import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  button: { alignSelf: "center", bottom: 18, position: "absolute" },
  // Takes up the same space as a plain scroll view.
  container: { flexGrow: 1, flexShrink: 1 },
});
