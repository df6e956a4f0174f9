/*
 * Styles for the venue's key facts. The template part refers to theme entries for the elite badge,
 * so each theme can set its colors and border width, while sizes and spacing are fixed in the main
 * part. The two parts share the keys elite and eliteText, so a renamed key must change in both.
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

/**
 * The name may shrink within its row, so that a long one wraps and doesn't push out what is beside
 * it.
 */
export const stylesheets = createStylesheets({
  template: {
    elite: {
      backgroundColor: "screens.venueProfile.eliteBackground",
      borderColor: "screens.venueProfile.eliteBorder",
      borderWidth: "screens.venueProfile.eliteBorderWidth",
    },
    eliteText: { color: "screens.venueProfile.eliteText" },
  },
  main: {
    checkins: { alignItems: "center", flexDirection: "row" },
    checkinsPicture: { marginRight: 4, marginTop: 1 },
    container: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
    elite: { borderRadius: 6, height: 26, marginTop: 3, paddingHorizontal: 8, paddingTop: 3 },
    eliteText: { fontSize: 10 },
    light: { opacity: 0.8 },
    name: { flexShrink: 1, fontSize: 24, marginRight: 8, marginTop: 5 },
    nameRow: { alignItems: "flex-start", flexDirection: "row", marginBottom: 9 },
    place: { marginTop: 3 },
    rating: { marginRight: 16 },
    ratingRow: { alignItems: "center", flexDirection: "row" },
  },
});
