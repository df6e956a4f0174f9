/*
 * Holds the layout and the themed colors of the row below an entry. The thumb is positioned
 * absolutely over the button, so it takes up no space: the text's left margin makes room for it,
 * and `pointerEvents: "none"` lets presses on it reach the button.
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    commentCount: { color: "components.feedItem.commentCount" },
    divider: {
      backgroundColor: "components.feedItem.commentsDivider",
      height: "components.feedItem.commentsDividerHeight",
    },
  },
  main: {
    commentCount: { flex: 1, fontSize: 12, textAlign: "right" },
    divider: { marginHorizontal: SCREEN_PADDING },
    highFiveText: { marginLeft: 18 },
    row: {
      alignItems: "center",
      flexDirection: "row",
      gap: 8,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    thumbsUp: { left: 2, pointerEvents: "none", position: "absolute", top: -1 },
  },
});
