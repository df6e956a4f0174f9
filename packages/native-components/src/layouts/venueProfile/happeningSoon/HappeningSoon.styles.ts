import { StyleSheet } from "react-native";
import { ClassCard } from "../../../components/classCard";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  classes: { gap: 24, marginBottom: 16 },
  failure: { marginBottom: 16 },
  link: { alignSelf: "center" },
  linkText: { opacity: 0.8, textDecorationLine: "underline" },
  placeholder: { height: ClassCard.HEIGHT },
  section: { paddingBottom: 26, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  title: { fontSize: 18, marginBottom: 20 },
});
