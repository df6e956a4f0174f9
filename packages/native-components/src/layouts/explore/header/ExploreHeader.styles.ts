/*
 * Lays out the header as a 66-point row, in which the search box takes the width that the side
 * buttons leave.
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { bar: { borderBottomColor: "border" } },
  main: {
    bar: { alignItems: "center", borderBottomWidth: 1, flexDirection: "row", height: 66 },
    left: { marginLeft: SCREEN_PADDING },
    map: { marginRight: SCREEN_PADDING },
    search: { flex: 1 },
  },
});
