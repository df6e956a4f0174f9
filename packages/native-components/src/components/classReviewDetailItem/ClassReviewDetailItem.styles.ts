/*
 * Styles for the stars and the quoted comment in a review row.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  feedback: { color: colors.gray[500], marginTop: 4 },
  stars: { marginTop: 4 },
});
