/*
 * Holds the styles and shared measurements of the map's overlays. The names under `template` get
 * their background from the theme and occur under `main` too, so components read them through
 * `themed`. Components take the other styles straight from `main`. The exported heights also drive
 * positions computed elsewhere, so they have to match what is really drawn.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../../utilities/theme";

/**
 * Sets the size of the photo and, through `CARD_HEIGHT`, the height of the whole card.
 */
const PHOTO = { height: 100, width: 140 };
const CARD_PADDING = 8;
/**
 * 100 + 2 * 8 = 116, so the photo fills the card's height inside the padding. The filter button
 * uses this value to stay clear of the card.
 */
export const CARD_HEIGHT = PHOTO.height + 2 * CARD_PADDING;
/** The distance between the card and the bottom of the screen. */
export const CARD_BOTTOM = 28;

/**
 * Also sets how far the panel slides and how high the card rises while the panel is open.
 */
export const PANEL_HEIGHT = 270;

export const stylesheets = createStylesheets({
  template: {
    card: { backgroundColor: "contentBackground" },
    filterButton: { backgroundColor: "contentBackground" },
    loadError: { backgroundColor: "contentBackground" },
    modal: { backgroundColor: "contentBackground" },
    panel: { backgroundColor: "contentBackground" },
  },
  main: {
    badge: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: 10,
      height: 20,
      justifyContent: "center",
      width: 20,
    },
    badgeText: { color: colors.white[900], fontSize: 12 },
    card: {
      borderRadius: 12,
      flexDirection: "row",
      gap: 12,
      height: CARD_HEIGHT,
      marginHorizontal: 8,
      padding: CARD_PADDING,
    },
    cardDetail: { fontSize: 11 },
    cardName: { fontSize: 14 },
    cardRating: { alignItems: "center", flexDirection: "row", gap: 3 },
    cardTexts: { flex: 1, gap: 2, justifyContent: "center" },
    closeButton: {
      backgroundColor: colors.white[900],
      borderColor: colors.white[900],
      left: 18,
      position: "absolute",
    },
    closeIcon: { tintColor: colors.black[900] },
    filterButton: {
      alignItems: "center",
      borderRadius: 20,
      flexDirection: "row",
      gap: 8,
      height: 40,
      paddingHorizontal: 20,
    },
    filterRow: { alignItems: "center", left: 0, position: "absolute", right: 0 },
    filterText: { fontSize: 12 },
    loadError: { alignSelf: "center", borderRadius: 12, height: 110, paddingHorizontal: 24, top: "40%" },
    modal: { flex: 1 },
    panel: { borderTopLeftRadius: 12, borderTopRightRadius: 12, height: PANEL_HEIGHT },
    panelClose: { position: "absolute", right: 15, top: 15 },
    panelTitle: { fontSize: 12, height: 83, lineHeight: 64, textAlign: "center" },
    photo: { borderRadius: 8, ...PHOTO },
    slide: { bottom: 0, left: 0, position: "absolute", right: 0 },
  },
});
