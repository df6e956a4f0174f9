/*
 * Sizes the loading placeholder so that it resembles the page. `picture` is a square as wide as
 * the screen's column, like the picture at the top of the page. Its bars are stacked from the
 * bottom, and the title's margin keeps them 88 above the edge.
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    picture: { backgroundColor: "text0" },
    screen: { backgroundColor: "contentBackground" },
  },
  main: {
    back: { left: SCREEN_PADDING, position: "absolute" },
    block: { height: 74, marginRight: SCREEN_PADDING, width: 108 },
    divider: { backgroundColor: "rgba(0, 0, 0, 0.1)", height: 12 },
    picture: { alignItems: "center", aspectRatio: 1, gap: 12, justifyContent: "flex-end", width: "100%" },
    pictureBar: { height: 12, width: 100 },
    pictureTitle: { height: 16, marginBottom: 88, width: 200 },
    /** As high as the key information of most classes. */
    row: { alignItems: "center", flexDirection: "row", height: 216, padding: SCREEN_PADDING },
    screen: { flex: 1 },
    text: { height: 12, width: 260 },
    texts: { gap: 10, paddingHorizontal: SCREEN_PADDING, paddingTop: 20 },
    title: { height: 12, width: 106 },
  },
});
