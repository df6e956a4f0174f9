import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/** A tablet that lies on its side, or a computer's window, is much wider than a picture should be. */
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
    hidden: { display: "none" },
    screen: { flex: 1 },
  },
});
