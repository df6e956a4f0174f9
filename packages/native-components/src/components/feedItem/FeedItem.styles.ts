import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    entryInList: { borderBottomColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
    mood: { color: "components.feedItem.mood" },
  },
  main: {
    body: { paddingHorizontal: SCREEN_PADDING, paddingTop: SCREEN_PADDING },
    classCard: { marginTop: 16 },
    comment: { fontSize: 18, marginTop: 12 },
    details: { flexDirection: "row", marginTop: 14 },
    detail: { flex: 1, marginRight: 8 },
    detailTitle: { fontSize: 12, marginBottom: 4, opacity: 0.5 },
    entryInList: {},
    connector: { opacity: 0.8 },
    mood: { marginTop: 12 },
    options: { position: "absolute", right: SCREEN_PADDING, top: SCREEN_PADDING },
    type: { alignItems: "center", flexDirection: "row", gap: 5 },
    typeName: { flexShrink: 1 },
  },
});
