/*
 * Styles the class summary, the reviews total and the loading boxes. The box for the class takes
 * its height from `ClassCard`, so that it fills the same space as the card that replaces it.
 */
import { ClassCard } from "../../components/classCard";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    summary: { borderBottomColor: "border", borderTopColor: "border" },
  },
  main: {
    loadingCard: { borderRadius: 12, height: ClassCard.HEIGHT },
    loadingReview: { borderRadius: 12, height: 50, margin: SCREEN_PADDING, marginBottom: 0 },
    summary: { borderBottomWidth: 1, borderTopWidth: 1, padding: SCREEN_PADDING },
    total: { alignItems: "center", flexDirection: "row", marginTop: 16 },
    totalRating: { alignItems: "center", columnGap: 6, flexDirection: "row", flexWrap: "wrap" },
    totalTexts: { flex: 1 },
  },
});
