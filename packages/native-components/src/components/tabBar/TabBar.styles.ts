/*
 * Styles the tab bar and its member and check-in tabs. Colors that depend on the theme are named
 * by key in `template`, while `main` holds the layout and the fixed colors. Some names, such as
 * `container` and `text`, are in both and have to stay the same.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Each circle has a radius of half its size, so change both together: 13 for the ring of 26, 10.5
 * for the disc of 21, 7 for the badge of 14. The badge starts 2 points left of the tab's middle
 * and so overlaps the right half of the picture. `rowHidden` leaves the row in the layout, which
 * keeps the bar's height.
 */
export const stylesheets = createStylesheets({
  template: {
    container: { borderTopColor: "border" },
    text: { color: "components.tabBar.text" },
    textActive: { color: "components.tabBar.textActive" },
  },
  main: {
    container: { alignItems: "center", borderTopWidth: 1 },
    row: {
      flexDirection: "row",
      justifyContent: "space-between",
      // `SCREEN_WIDTH` is the window's width at the start of the app. By now, the window may be narrower.
      maxWidth: "100%",
      paddingHorizontal: 6,
      paddingTop: 14,
      width: SCREEN_WIDTH,
    },
    // Browsers need `visibility`, as the keyboard could otherwise reach the hidden tabs.
    rowHidden: { opacity: 0, pointerEvents: "none", ...({ visibility: "hidden" } as object) },
    tab: { alignItems: "center", flex: 1 },
    text: { fontSize: 12, marginTop: 10, textAlign: "center" },
    badge: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: 7,
      height: 14,
      justifyContent: "center",
      left: "50%",
      marginLeft: -2,
      position: "absolute",
      top: -4,
      width: 14,
    },
    badgeText: { color: colors.white[900], fontSize: 9, left: -1 },
    checkinTab: { marginTop: -2 },
    checkinRing: {
      alignItems: "center",
      borderColor: colors.grey[400],
      borderRadius: 13,
      borderWidth: 1,
      height: 26,
      justifyContent: "center",
      width: 26,
    },
    checkinDisc: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: 10.5,
      height: 21,
      justifyContent: "center",
      width: 21,
    },
    checkinText: { marginTop: 6 },
  },
});
