/*
 * Holds the profile's styles in two groups, one themed and one fixed.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Values under template are theme keys, such as the path of a color, while those under main are
 * used as they are. The summary has an entry in both: its border is themed and its spacing is
 * fixed.
 */
export const stylesheets = createStylesheets({
  template: {
    link: { color: "screens.userProfile.createLink" },
    summary: {
      borderBottomColor: "screens.userProfile.headerBorder",
      borderBottomWidth: "screens.userProfile.headerBorderWidth",
    },
  },
  main: {
    action: { alignItems: "flex-start" },
    fact: { alignItems: "center", flexDirection: "row", gap: 6 },
    facts: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
    name: { flex: 1, fontSize: 18, minWidth: 0 },
    page: { flexGrow: 1 },
    // Leaves space below the feed, so that its last entry can be scrolled up into view.
    pageWithFeed: { paddingBottom: 200 },
    person: { alignItems: "center", flexDirection: "row", gap: 12 },
    summary: { gap: 14, padding: SCREEN_PADDING },
    text: { fontSize: 14 },
  },
});
