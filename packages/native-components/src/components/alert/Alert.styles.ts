import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  slot: { marginTop: 8, width: "100%" },
});
