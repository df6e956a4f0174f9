import { isIos, SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    saveSection: { backgroundColor: "bottomButtonsBackground", borderTopColor: "border" },
    section: { borderColor: "border" },
  },
  main: {
    attendeesSectionTitle: { marginTop: 16 },
    body: { flex: 1 },
    className: { fontSize: 18 },
    classTime: { fontSize: 14, marginTop: 4, opacity: 0.5 },
    commentsPlaceholder: { opacity: 0.5 },
    commentsText: { fontSize: 14, lineHeight: 20 },
    saveSection: { borderTopWidth: 1 },
    saveSectionInner: { padding: SCREEN_PADDING, paddingBottom: isIos ? 0 : SCREEN_PADDING },
    section: { borderBottomWidth: 1, paddingVertical: 20 },
    sectionContent: { paddingHorizontal: SCREEN_PADDING },
    sectionTitle: { fontSize: 10, marginBottom: 12, opacity: 0.5 },
    visibleSection: { alignItems: "center", flexDirection: "row", justifyContent: "space-between" },
    visibleText: { fontSize: 14 },
  },
});
