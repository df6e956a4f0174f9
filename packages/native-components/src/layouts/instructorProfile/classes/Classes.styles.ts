import { colors } from "@quorvale/colors";
import { ClassCard } from "../../../components/classCard";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

/** The style of each card in a row. Its margin is the gap to the next card. */
export const cardStyle = { marginRight: 12 };

export const stylesheets = createStylesheets({
  template: {
    divider: { backgroundColor: "border" },
    emptyText: { color: "sectionListHeaderText" },
  },
  main: {
    card: { marginHorizontal: SCREEN_PADDING },
    divider: { height: 1, marginVertical: SCREEN_PADDING },
    empty: { alignItems: "center", gap: 8, padding: 2 * SCREEN_PADDING },
    emptyText: { fontSize: 12, textAlign: "center" },
    emptyTitle: { fontSize: 18, textAlign: "center" },
    link: { alignSelf: "center", marginBottom: SCREEN_PADDING, marginTop: 32 },
    linkText: { color: colors.blue[600] },
    placeholder: { borderRadius: 12, height: ClassCard.HEIGHT, marginHorizontal: SCREEN_PADDING },
  },
});
