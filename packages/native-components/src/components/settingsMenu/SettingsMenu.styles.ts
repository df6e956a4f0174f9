import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    titleError: { color: colors.red[500] },
    titleLink: { color: colors.blue[600] },
  },
  main: {
    arrow: { transform: [{ scaleX: -1 }] },
    card: { alignItems: "center", flexDirection: "row", gap: 12, padding: SCREEN_PADDING },
    cardTexts: { flex: 1, gap: 4 },
    hint: { fontSize: 12, opacity: 0.6 },
    row: {
      alignItems: "center",
      flexDirection: "row",
      gap: SCREEN_PADDING,
      justifyContent: "space-between",
      minHeight: 52,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    text: { flexShrink: 1, fontSize: 14 },
    titleBesideValue: { flexShrink: 0 },
    // Lets the value shrink in browsers. By default, it would be at least as wide as its longest word.
    value: { flexShrink: 1, fontSize: 14, minWidth: 0, textAlign: "right" },
  },
});
