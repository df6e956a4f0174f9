import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    description: { fontSize: 10, lineHeight: 14, marginTop: 4, opacity: 0.5 },
    label: { fontSize: 14 },
    labelDimmed: { opacity: 0.68 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      minHeight: 52,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    texts: { flex: 1, marginRight: SCREEN_PADDING },
    // An invisible tick still takes up its space, so that the text doesn't move when the row is selected.
    tickHidden: { opacity: 0 },
  },
});
