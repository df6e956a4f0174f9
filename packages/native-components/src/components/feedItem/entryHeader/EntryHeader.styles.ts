/*
 * Holds the header's styles. The padding on the right of the row makes a long name wrap before it
 * reaches the button.
 */
import { createStylesheets } from "../../../utilities/theme";

/** The entry's own button stands beside it. */
const ROOM_FOR_OPTIONS = 36;

export const stylesheets = createStylesheets({
  template: { details: { color: "components.feedItem.dateText" } },
  main: {
    details: { fontSize: 12, marginTop: 3 },
    row: { alignItems: "center", flexDirection: "row", gap: 10, paddingRight: ROOM_FOR_OPTIONS },
    texts: { flex: 1 },
  },
});
