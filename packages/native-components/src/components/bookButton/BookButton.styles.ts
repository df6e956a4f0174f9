/*
 * Styles the centered refund text, with a fixed width of 240.
 */
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  refund: { marginBottom: 14, marginTop: 10, textAlign: "center", width: 240 },
});
