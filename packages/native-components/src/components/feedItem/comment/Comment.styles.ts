/*
 * Holds the styles of a comment's row. `rowInList` is empty under `main` because its background
 * comes from the theme, and it only applies outside the details screen.
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { rowInList: { backgroundColor: "components.feedItem.commentsBackground" } },
  main: {
    row: { flexDirection: "row", gap: 10, paddingHorizontal: SCREEN_PADDING, paddingVertical: 12 },
    rowInList: {},
    text: { fontSize: 14, marginTop: 3 },
    texts: { flex: 1 },
    time: { fontSize: 12, opacity: 0.5 },
  },
});
