import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Maximum width of the page's content. Without it, the picture would be too large on a tablet in landscape.
 */
export const COLUMN_WIDTH = 600;

export const stylesheets = createStylesheets({
  template: {
    bookBar: { borderTopColor: "border" },
    screen: { backgroundColor: "contentBackground" },
  },
  main: {
    bookBar: { borderTopWidth: 1, paddingHorizontal: SCREEN_PADDING, paddingTop: SCREEN_PADDING },
    bookButton: { width: "100%" },
    column: { alignSelf: "center", maxWidth: COLUMN_WIDTH, paddingBottom: 50, width: "100%" },
    columns: { flexDirection: "row" },
    hidden: { display: "none" },
    screen: { flex: 1 },
  },
});
