import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  map: { borderRadius: 8, height: 155, overflow: "hidden", width: "100%" },
});
