import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/** The height of the photo on a horizontal card. */
export const HEIGHT = 120;

/** Photo sizes by the card's mode. A photo without a width is as wide as the card. */
export const PHOTOS = {
  compact: { height: 75, width: 129 },
  horizontal: { height: HEIGHT, width: 240 },
  vertical: { height: 178, width: undefined },
} as const;

const GAP = 10;

/** Card sizes by mode, and the gap to the next card. Rails and lists use them to position their cards. */
export const DIMENSIONS = {
  compact: { gap: GAP, height: 119, photoHeight: PHOTOS.compact.height, width: PHOTOS.compact.width },
  horizontal: { gap: GAP, height: 203, photoHeight: HEIGHT, width: PHOTOS.horizontal.width },
  vertical: { height: 294 },
} as const;

export const stylesheets = createStylesheets({
  template: {
    photo: { backgroundColor: "components.gymCard.loadingBackground" },
    subtitle: { color: "components.gymCard.subtitle" },
    tag: {
      backgroundColor: "components.gymCard.tagBackground",
      borderColor: "components.gymCard.tagBorder",
      borderWidth: "components.gymCard.tagBorderWidth",
    },
    tagClosed: { backgroundColor: "#EB3A3F" },
    vertical: { borderColor: "border" },
  },
  main: {
    // Keeps all cards equally high, whether the name takes up one line or two.
    compact: { marginRight: GAP, minHeight: DIMENSIONS.compact.height, width: PHOTOS.compact.width },
    horizontal: { marginRight: GAP, width: PHOTOS.horizontal.width },
    vertical: { borderBottomWidth: 1, padding: SCREEN_PADDING },
    photo: { borderRadius: 8, marginBottom: 8, overflow: "hidden", width: "100%" },
    faded: { opacity: 0.5 },
    name: { fontSize: 16 },
    nameCompact: { fontSize: 13 },
    row: { alignItems: "center", flexDirection: "row", marginTop: 4 },
    subtitle: { flexShrink: 1, fontSize: 12, marginRight: 6 },
    tags: { flexDirection: "row", gap: 6, marginTop: 8 },
    tag: { borderRadius: 6, paddingHorizontal: 8, paddingVertical: 5 },
    tagText: { fontSize: 11 },
    tagTextClosed: { color: colors.white[900], fontSize: 11 },
    heart: { position: "absolute", right: GAP, top: GAP },
    heartVertical: { right: SCREEN_PADDING + GAP, top: SCREEN_PADDING + GAP },
  },
});
