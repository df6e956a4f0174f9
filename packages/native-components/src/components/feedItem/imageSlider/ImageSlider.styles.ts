/*
 * Holds the sizes and styles of the photo slider and of the venue's overlay. The height is also
 * available as a number through `getSliderHeight`, so that a placeholder can take up the same room
 * before the slider is rendered. Both are built from the same constants, which keeps them equal.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

/**
 * Also passed to `Photo` as its size, so the picture fills the page's height.
 */
export const PAGE_HEIGHT = 220;
const DOT_SIZE = 6;
/**
 * The full height of the row of dots, including the gap above them. Two pages take up 220 + 20 =
 * 240, a single page 220, and no pages 0.
 */
const ROOM_FOR_DOTS = 20;

/**
 * Without `as const`, `position` would have the type `string`, which styles don't accept.
 */
const absoluteFill = { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 } as const;

/** Returns the height of the slider. If there are several pages, it includes the dots below them. */
export const getSliderHeight = (pageCount: number): number =>
  pageCount && PAGE_HEIGHT + (pageCount > 1 ? ROOM_FOR_DOTS : 0);

/**
 * The top padding of the dots is 20 - 6 = 14. That leaves exactly the 6 that a dot needs, so the
 * dots sit at the bottom of their row. `dotActive` is empty under `main` because it only changes
 * the color, which comes from the theme.
 */
export const stylesheets = createStylesheets({
  template: {
    dot: { backgroundColor: "components.feedItem.dot" },
    dotActive: { backgroundColor: "components.feedItem.activeDot" },
  },
  main: {
    details: { alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 8, marginTop: 4 },
    detailText: { color: colors.white[900], fontSize: 12 },
    checkins: { alignItems: "center", flexDirection: "row", gap: 4 },
    dot: { borderRadius: DOT_SIZE / 2, height: DOT_SIZE, width: DOT_SIZE },
    dotActive: {},
    dots: {
      flexDirection: "row",
      gap: DOT_SIZE,
      height: ROOM_FOR_DOTS,
      justifyContent: "center",
      paddingTop: ROOM_FOR_DOTS - DOT_SIZE,
    },
    name: { color: colors.white[900], fontSize: 18 },
    overlay: {
      ...absoluteFill,
      backgroundColor: "rgba(0, 0, 0, 0.25)",
      backgroundImage: "linear-gradient(to bottom, rgba(0, 0, 0, 0) 60%, rgba(0, 0, 0, 0.9) 100%)",
      justifyContent: "flex-end",
      padding: SCREEN_PADDING,
    },
    page: { height: PAGE_HEIGHT },
    slider: { marginTop: 14 },
  },
});
