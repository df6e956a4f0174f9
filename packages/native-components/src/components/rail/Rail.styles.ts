/*
 * Styles of the rail: theme keys under `template`, fixed values under `main`. The section has no
 * horizontal padding, so that cards can reach the screen's edges, and the heading pads itself.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * The box for a loading title takes up 18 + 2 × 3 = 24 points of height.
 */
export const stylesheets = createStylesheets({
  template: {
    section: {
      backgroundColor: "contentBackground",
      borderBottomColor: "sectionBorder",
      borderBottomWidth: "sectionBorderWidth",
    },
    viewMore: { color: "linkText" },
  },
  main: {
    section: { paddingVertical: SCREEN_PADDING },
    heading: {
      alignItems: "center",
      flexDirection: "row",
      marginBottom: SCREEN_PADDING,
      paddingHorizontal: SCREEN_PADDING,
    },
    title: { flexShrink: 1, fontSize: 18, marginRight: 8 },
    loadingTitle: { height: 18, marginVertical: 3, width: 180 },
    space: { flex: 1, minWidth: 8 },
    viewMore: { fontSize: 14 },
  },
});
