import { createStylesheets } from "../../utilities/theme";

/**
 * Card sizes by mode, and the gap to the next card. Rails use them to position their cards. Each card has
 * space for two rows of activities. Otherwise, a rail could grow while the user scrolls.
 */
export const DIMENSIONS = {
  card: { gap: 44, height: 226, photoHeight: 100, width: 100 },
  compact: { gap: 22, height: 100, photoHeight: 60, width: 60 },
} as const;

export const stylesheets = createStylesheets({
  template: { line: { color: "components.gymCard.subtitle" } },
  main: {
    card: {
      alignItems: "center",
      marginRight: DIMENSIONS.card.gap,
      minHeight: DIMENSIONS.card.height,
      width: DIMENSIONS.card.width,
    },
    compact: { alignItems: "center", marginRight: DIMENSIONS.compact.gap, width: DIMENSIONS.compact.width },
    photo: { marginBottom: 8 },
    name: { fontSize: 14, maxWidth: "100%", textAlign: "center" },
    nameCompact: { fontSize: 12 },
    line: { fontSize: 12, marginTop: 4, maxWidth: "100%", textAlign: "center" },
    lineVertical: { textAlign: "left" },
    row: { alignItems: "center", flexDirection: "row" },
    rowPerson: { alignItems: "center", flex: 1, flexDirection: "row", marginRight: 12 },
    rowPhoto: { marginRight: 12 },
    rowTexts: { alignItems: "flex-start", flex: 1 },
    // Shows about two rows of activities and cuts off the rest.
    pills: {
      flexDirection: "row",
      flexWrap: "wrap",
      gap: 6,
      justifyContent: "center",
      marginTop: 8,
      maxHeight: 52,
      overflow: "hidden",
      width: DIMENSIONS.card.width,
    },
    // Shows only one row of activities.
    pillsVertical: { justifyContent: "flex-start", maxHeight: 28, width: "100%" },
  },
});
