/*
 * Styles the plan list, its cards and the instructor banner. As in the other stylesheets,
 * theme-dependent values are in `template` and fixed layout is in `main`.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Shared by the banner's box and the `Rockwall` drawn inside it, so that the image fills the box
 * exactly.
 */
export const HERO_HEIGHT = 327;

/**
 * Fixed rather than themed, because the banner's background is black in every theme.
 */
const WHITE = colors.white[900];

/**
 * In `card`, `paddingVertical` overrides `padding` for the top and bottom, which leaves
 * `SCREEN_PADDING` for the sides only.
 */
export const stylesheets = createStylesheets({
  template: {
    badge: { backgroundColor: "sectionListHeaderBackground" },
    card: { borderBottomColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
    list: { backgroundColor: "background", borderTopColor: "border" },
  },
  main: {
    badge: { borderRadius: 12, paddingHorizontal: 10, paddingVertical: 4 },
    badgeText: { opacity: 0.6 },
    card: { padding: SCREEN_PADDING, paddingVertical: 24 },
    faded: { opacity: 0.6 },
    hero: { backgroundColor: colors.black[900], height: HERO_HEIGHT, width: "100%" },
    heroContent: {
      backgroundColor: "rgba(0, 0, 0, 0.4)",
      bottom: 0,
      left: 0,
      position: "absolute",
      right: 0,
      top: 0,
    },
    heroText: { color: WHITE, marginTop: 12, paddingHorizontal: SCREEN_PADDING * 2, textAlign: "center" },
    heroTitle: { color: WHITE, marginTop: 24, paddingHorizontal: SCREEN_PADDING, textAlign: "center" },
    list: { borderTopWidth: 1, flex: 1 },
    perks: { gap: 8, marginVertical: 20 },
    price: { alignItems: "center", flexDirection: "row", gap: 12, justifyContent: "space-between" },
    priceTexts: { flexShrink: 1, gap: 4 },
    titleRow: { alignItems: "center", flexDirection: "row", gap: 12, marginBottom: 4 },
  },
});
