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

const BASIC_LETTERS =
  "U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD";
const EXTENDED_LETTERS =
  "U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF";

/** The range of weights keeps the browser from thickening a font that is bold already. It only loads files that it uses. */
const getRules = (family: string, basic: string, extended: string) =>
  [
    [basic, BASIC_LETTERS],
    [extended, EXTENDED_LETTERS],
  ]
    .map(
      ([file, letters]) =>
        `@font-face{font-family:${family};src:url(${file}) format("woff2");font-weight:1 1000;font-display:swap;unicode-range:${letters}}`,
    )
    .join("");

const style = document.createElement("style");
style.textContent = [
  getRules("gothamRoundedBold", bold, boldExtended),
  getRules("gothamRoundedMedium", medium, mediumExtended),
  getRules("gothamRoundedBook", book, bookExtended),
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
