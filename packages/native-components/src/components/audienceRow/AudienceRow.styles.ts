/*
 * Splits the row's styles in two: `template` holds the border color as a theme key, and `main`
 * holds fixed values. `rowWithLine` is in both, because its color depends on the theme but its
 * width doesn't.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { rowWithLine: { borderBottomColor: "border" } },
  main: {
    row: { alignItems: "center", flexDirection: "row", paddingRight: SCREEN_PADDING },
    rowWithLine: { borderBottomWidth: 1 },
    person: {
      alignItems: "center",
      flex: 1,
      flexDirection: "row",
      gap: 12,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    texts: { flex: 1, gap: 2 },
    nameLine: { alignItems: "center", flexDirection: "row", gap: 4 },
    name: { flexShrink: 1 },
    date: { fontSize: 10, opacity: 0.5 },
  },
});
