/*
 * Styles the payment modal for a drop-in class. The footnote and its link take their colours from
 * the theme, while the refund text has a fixed blue.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../../utilities/theme";

/**
 * `scrollContentShort` goes on top of `scrollContent` in a low modal. It cuts the padding at both
 * ends from 62 to 16 points, which frees 92 points.
 */
export const stylesheets = createStylesheets({
  template: {
    footnote: { color: "screens.payDropInFee.footnote" },
    link: { color: "text" },
  },
  main: {
    screen: { flex: 1, padding: 24 },
    // Without this style, the button is as wide as the modal, and a press beside its icon closes the modal.
    close: { alignSelf: "flex-start" },
    scroll: { flex: 1 },
    scrollContent: { alignItems: "center", paddingBottom: 62, paddingTop: 62 },
    scrollContentShort: { paddingBottom: 16, paddingTop: 16 },
    centered: { textAlign: "center" },
    name: { marginTop: 24, opacity: 0.5, textAlign: "center" },
    detail: { opacity: 0.5, textAlign: "center" },
    refund: { color: colors.blue[900], marginVertical: 24, textAlign: "center" },
    loadError: { marginVertical: 24 },
    loadingText: { height: 66, marginVertical: 24, width: 240 },
    footnote: { marginTop: 24, textAlign: "center" },
    footer: { gap: 8, paddingTop: 8 },
    waiver: { alignSelf: "stretch", marginTop: 16 },
  },
});
