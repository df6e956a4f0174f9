import { StyleSheet } from "react-native";
import { ClassCard } from "../../components/classCard";
import { SCREEN_PADDING } from "../../utilities/platform";

const CLASS_CARD_PADDING = SCREEN_PADDING;

export const ROW_HEIGHT = ClassCard.HEIGHT + CLASS_CARD_PADDING;

export const styles = StyleSheet.create({
  card: { height: ClassCard.HEIGHT, marginBottom: CLASS_CARD_PADDING, marginHorizontal: CLASS_CARD_PADDING },
  chips: { alignItems: "center", gap: 8, paddingHorizontal: SCREEN_PADDING },
  // High enough for what a finger needs around a chip.
  chipRow: { flexGrow: 0, height: 44 },
  content: { flexGrow: 1, paddingBottom: SCREEN_PADDING },
  empty: { paddingVertical: 40 },
  filters: { marginBottom: CLASS_CARD_PADDING },
  placeholder: { borderRadius: 12 },
  showMore: { alignItems: "center", paddingBottom: CLASS_CARD_PADDING },
});
