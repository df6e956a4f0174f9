/*
 * Styles the instructor picker and its result rows. Colours that follow the theme sit in
 * `template`, while layout sits in `main`. The screen looks up the themed names through
 * `useThemeStyles`; names without colours, such as `row` and `search`, are read straight from
 * `main`.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    content: { backgroundColor: "contentBackground", borderTopColor: "border" },
    header: { backgroundColor: "header" },
    screen: { backgroundColor: "background" },
  },
  main: {
    content: { borderTopWidth: 1, flex: 1 },
    header: {
      alignItems: "center",
      flexDirection: "row",
      minHeight: 66,
      paddingLeft: SCREEN_PADDING,
    },
    info: { paddingHorizontal: SCREEN_PADDING },
    list: { paddingTop: 16 },
    location: { opacity: 0.6 },
    row: {
      alignItems: "center",
      flexDirection: "row",
      paddingBottom: SCREEN_PADDING,
      paddingHorizontal: SCREEN_PADDING,
    },
    screen: { flex: 1 },
    search: { flex: 1 },
    texts: { flex: 1, marginLeft: 12 },
  },
});
