import { gothamRoundedBold } from "../../utilities/fonts";
import { createStylesheets } from "../../utilities/theme";

/** The brand's typography, for text and text fields. */
export const brandText = {
  fontFamily: gothamRoundedBold,
  fontWeight: "600",
  includeFontPadding: false,
  letterSpacing: -0.6,
  textAlignVertical: "center",
} as const;

export const stylesheets = createStylesheets({
  template: { text: { color: "text" } },
  main: {
    text: brandText,
    body1: { fontSize: 16, letterSpacing: -0.4, lineHeight: 20 },
    body2: { fontSize: 15, letterSpacing: -0.4, lineHeight: 18 },
    finePrint: { fontSize: 11, letterSpacing: -0.2, lineHeight: 12 },
    footnote: { fontSize: 12, letterSpacing: -0.3, lineHeight: 16 },
    headline: { fontSize: 44, fontWeight: "900", letterSpacing: -0.8, lineHeight: 50 },
    subtitle1: { fontSize: 24, letterSpacing: -0.4, lineHeight: 30 },
    subtitle2: { fontSize: 20, letterSpacing: -0.4, lineHeight: 24 },
    title1: { fontSize: 38, fontWeight: "900", letterSpacing: -0.6, lineHeight: 44 },
    title2: { fontSize: 30, letterSpacing: -0.5, lineHeight: 36 },
    title3: { fontSize: 26, letterSpacing: -0.4, lineHeight: 32 },
  },
});
