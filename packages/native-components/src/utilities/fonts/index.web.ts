import book from "@fontsource/nunito/files/nunito-latin-400-normal.woff2";
import medium from "@fontsource/nunito/files/nunito-latin-500-normal.woff2";
import bold from "@fontsource/nunito/files/nunito-latin-700-normal.woff2";
import bookExtended from "@fontsource/nunito/files/nunito-latin-ext-400-normal.woff2";
import mediumExtended from "@fontsource/nunito/files/nunito-latin-ext-500-normal.woff2";
import boldExtended from "@fontsource/nunito/files/nunito-latin-ext-700-normal.woff2";

const FALLBACK = "gothamRoundedFallback, sans-serif";

/** The brand typeface, a font family for each weight, each with what is shown until its file has come. */
export const gothamRoundedBold = `gothamRoundedBold, ${FALLBACK}`;
export const gothamRoundedMedium = `gothamRoundedMedium, ${FALLBACK}`;
export const gothamRoundedBook = `gothamRoundedBook, ${FALLBACK}`;

/** The range of weights keeps the browser from thickening a font that is bold already. */
const getFontFaceRule = (family: string, file: string, letters = "U+0-10FFFF") =>
  `@font-face{font-family:${family};src:url(${file}) format("woff2");font-weight:1 1000;font-display:swap;unicode-range:${letters}}`;

/** The browser loads the second file only for a text that has such letters, as in "Dvořák". */
const getFontFaceRules = (family: string, basic: string, extended: string) =>
  getFontFaceRule(family, basic) + getFontFaceRule(family, extended, "U+100-24F,U+1E00-1EFF");

const style = document.createElement("style");
style.textContent = [
  getFontFaceRules("gothamRoundedBold", bold, boldExtended),
  getFontFaceRules("gothamRoundedMedium", medium, mediumExtended),
  getFontFaceRules("gothamRoundedBook", book, bookExtended),
  // Arial at the brand typeface's measures, so that the page doesn't move when the files have come.
  '@font-face{font-family:gothamRoundedFallback;src:local("Arial Bold"),local("Arial-BoldMT"),local("Liberation Sans Bold");font-weight:1 1000;size-adjust:97%;ascent-override:104.2%;descent-override:36.4%;line-gap-override:0%}',
].join("");
document.head.append(style);

// All texts of the first screen are bold: its file travels while the screen is still being made.
const preload = document.createElement("link");
Object.assign(preload, {
  rel: "preload",
  as: "font",
  type: "font/woff2",
  crossOrigin: "anonymous",
  href: bold,
});
document.head.append(preload);

/** Whether text can be drawn: a page never waits for its fonts. */
export const useFonts = (): boolean => true;
