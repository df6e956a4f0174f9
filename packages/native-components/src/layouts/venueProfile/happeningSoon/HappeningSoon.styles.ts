/*
 * Styles for the upcoming classes. A placeholder is as high as a card.
 */
import { StyleSheet } from "react-native";
import { ClassCard } from "../../../components/classCard";

export const styles = StyleSheet.create({
  classes: { gap: 24, marginBottom: 16 },
  loadError: { marginBottom: 16 },
  placeholder: { height: ClassCard.HEIGHT },
});
