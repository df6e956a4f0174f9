import { IS_NARROW_SCREEN, SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const HEIGHT = 64;
export const HEIGHT_SINGLE_LINE = 48;

export const stylesheets = createStylesheets({
  template: {
    metaText: { color: "components.listItem.metaText" },
    secondaryText: { color: "components.listItem.secondaryText" },
  },
  main: {
    container: { alignItems: "stretch", flex: 1, flexDirection: "row", minHeight: HEIGHT },
    containerCompact: { minHeight: HEIGHT_SINGLE_LINE },
    containerClipped: { maxHeight: HEIGHT, overflow: "hidden" },
    containerCompactClipped: { maxHeight: HEIGHT_SINGLE_LINE },
    body: { alignItems: "center", flex: 1, flexDirection: "row", paddingHorizontal: SCREEN_PADDING },
    // Beside a button, the text needs no padding on the right, because `content` already has a margin there.
    bodyBesideButton: { paddingRight: 0 },
    avatar: { marginRight: SCREEN_PADDING },
    content: { flex: 1, marginRight: SCREEN_PADDING, paddingVertical: 13 },
    primaryLine: { flexDirection: "row" },
    primaryText: { flexShrink: 1 },
    primaryTextEnd: { flexShrink: 0 },
    // Leaves more room for the name on narrow phones.
    metaText: { maxWidth: IS_NARROW_SCREEN ? "30%" : "40%", textAlign: "right" },
    // Keeps the height of the second line if it is empty. In browsers, the height would otherwise be 0.
    secondaryText: { minHeight: 16 },
    iconButton: { justifyContent: "center", paddingRight: SCREEN_PADDING },
  },
});
