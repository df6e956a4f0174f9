/*
 * Sizes and spaces the class list.
 */
import { StyleSheet } from "react-native";
import { ClassCard } from "../../components/classCard";
import { SCREEN_PADDING } from "../../utilities/platform";

const CLASS_CARD_PADDING = SCREEN_PADDING;

/**
 * Has to equal the height plus the bottom margin of `styles.card`, because the list uses it as the
 * row height.
 */
export const ROW_HEIGHT = ClassCard.HEIGHT + CLASS_CARD_PADDING;

export const styles = StyleSheet.create({
  card: { height: ClassCard.HEIGHT, marginBottom: CLASS_CARD_PADDING, marginHorizontal: CLASS_CARD_PADDING },
  filters: { marginBottom: CLASS_CARD_PADDING },
});
