import { isIos, SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

/** The space on each side of a bar. */
const MARGIN = 9;
const MIN_BAR_WIDTH = 24;

export const stylesheets = createStylesheets({
  template: { bar: { backgroundColor: "border" } },
  main: {
    bar: { borderRadius: 8, bottom: 0, left: MARGIN, position: "absolute", right: MARGIN },
    barArea: { alignItems: "center", height: 160, justifyContent: "flex-end" },
    column: { flexGrow: 1, width: MIN_BAR_WIDTH + 2 * MARGIN },
    // The columns fill a wide screen, and can be scrolled on a narrow one.
    columns: { flexGrow: 1, paddingHorizontal: SCREEN_PADDING },
    count: { marginBottom: isIos ? 3 : 6 },
    emoji: { fontSize: 24, marginTop: 6, textAlign: "center" },
    section: { paddingHorizontal: 0, paddingTop: SCREEN_PADDING },
    title: { marginBottom: 30, marginHorizontal: SCREEN_PADDING },
  },
});
