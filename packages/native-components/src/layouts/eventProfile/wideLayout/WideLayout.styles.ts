/*
 * Styles the three columns of the wide page, with the theme's border colour kept apart in
 * `template`.
 */
import { SCREEN_HEIGHT } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

/** What the host's own bar takes of the window. */
const BAR_HEIGHT = 65;
/**
 * Computed once, on import. A screen height of 800 gives 735.
 */
const CHAT_HEIGHT = SCREEN_HEIGHT - BAR_HEIGHT;

export const stylesheets = createStylesheets({
  template: { chatColumn: { borderLeftColor: "border" } },
  main: {
    chat: { height: CHAT_HEIGHT, maxHeight: CHAT_HEIGHT, minHeight: CHAT_HEIGHT },
    chatColumn: { borderLeftWidth: 1, width: 340 },
    columns: { flex: 1, flexDirection: "row" },
    page: { flex: 1 },
  },
});
