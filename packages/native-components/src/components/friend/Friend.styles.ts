import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const ROW_HEIGHT = 62;

export const stylesheets = createStylesheets({
  template: { row: { borderBottomColor: "border" } },
  main: {
    body: { alignItems: "center", flex: 1, flexDirection: "row", height: "100%" },
    details: { fontSize: 11, marginTop: 2, opacity: 0.6 },
    name: { fontSize: 14 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      height: ROW_HEIGHT,
      marginHorizontal: SCREEN_PADDING,
    },
    rowLast: { borderBottomWidth: 0 },
    texts: { flex: 1, marginHorizontal: 12 },
  },
});
