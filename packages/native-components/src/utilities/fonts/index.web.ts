import book from "@fontsource/nunito/files/nunito-latin-400-normal.woff2";
import medium from "@fontsource/nunito/files/nunito-latin-500-normal.woff2";
import bold from "@fontsource/nunito/files/nunito-latin-700-normal.woff2";
import bookExtended from "@fontsource/nunito/files/nunito-latin-ext-400-normal.woff2";
import mediumExtended from "@fontsource/nunito/files/nunito-latin-ext-500-normal.woff2";
import boldExtended from "@fontsource/nunito/files/nunito-latin-ext-700-normal.woff2";

const FALLBACK = "gothamRoundedFallback, sans-serif";

/**
 * The brand typeface, with a separate font family for each weight. The browser uses the fallback until the
 * font file has loaded.
 */
export const gothamRoundedBold = `gothamRoundedBold, ${FALLBACK}`;
export const gothamRoundedMedium = `gothamRoundedMedium, ${FALLBACK}`;
export const gothamRoundedBook = `gothamRoundedBook, ${FALLBACK}`;

export const cardFieldFont = gothamRoundedBold;

/**
 * Returns the CSS rule that loads a font file. The rule covers all weights. Otherwise, the browser would make
 * a bold font even bolder.
 */
const getFontFaceRule = (family: string, file: string, letters = "U+0-10FFFF") =>
  `@font-face{font-family:${family};src:url(${file}) format("woff2");font-weight:1 1000;font-display:swap;unicode-range:${letters}}`;

/**
 * Returns the CSS rules for the two files of a font. The browser only loads the `extended` file if a text
 * contains special letters, such as the "ř" in "Dvořák".
 */
const getFontFaceRules = (family: string, basic: string, extended: string) =>
  getFontFaceRule(family, basic) + getFontFaceRule(family, extended, "U+100-24F,U+1E00-1EFF");

const style = document.createElement("style");
style.textContent = [
  getFontFaceRules("gothamRoundedBold", bold, boldExtended),
  getFontFaceRules("gothamRoundedMedium", medium, mediumExtended),
  getFontFaceRules("gothamRoundedBook", book, bookExtended),
  // This fallback is Arial with the proportions of the brand typeface. So the layout doesn't shift when the
  // font files have loaded.
  '@font-face{font-family:gothamRoundedFallback;src:local("Arial Bold"),local("Arial-BoldMT"),local("Liberation Sans Bold");font-weight:1 1000;size-adjust:97%;ascent-override:104.2%;descent-override:36.4%;line-gap-override:0%}',
].join("");
document.head.append(style);

// Loads the bold font early, because all text on the first screen is bold.
const preload = document.createElement("link");
Object.assign(preload, {
  rel: "preload",
  as: "font",
  type: "font/woff2",
  crossOrigin: "anonymous",
  href: bold,
});
document.head.append(preload);

/**
 * Whether text can be rendered. Always true on the web site, because the browser shows a fallback font until
 * the fonts have loaded.
 */
export const useFonts = (): boolean => true;
