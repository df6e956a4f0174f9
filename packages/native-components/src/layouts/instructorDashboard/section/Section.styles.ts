/*
 * Styles the dashboard's sections. The `template` part names theme values for borders, while
 * `main` holds the fixed styles, some of which the components read directly. The `section` entry
 * in `main` is empty because its only styles are the themed border.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    heading: { borderBottomColor: "border" },
    section: { borderTopColor: "sectionBorder", borderTopWidth: "sectionBorderWidth" },
  },
  main: {
    heading: {
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      justifyContent: "space-between",
      padding: SCREEN_PADDING,
    },
    link: { alignSelf: "flex-end", padding: SCREEN_PADDING },
    linkCentered: { alignSelf: "center", opacity: 0.8 },
    linkText: { color: colors.blue[900] },
    section: {},
    subtitle: { fontSize: 14, maxWidth: 210, opacity: 0.5 },
    titles: { flexShrink: 1 },
  },
});
