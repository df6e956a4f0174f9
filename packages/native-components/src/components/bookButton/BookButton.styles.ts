import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  // The label says why nobody can press it, and has to be read.
  closed: { opacity: 0.75 },
  refund: { marginBottom: 14, marginTop: 10, textAlign: "center", width: 240 },
});
