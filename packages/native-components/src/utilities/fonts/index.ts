import book from "@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf";
import medium from "@expo-google-fonts/nunito/500Medium/Nunito_500Medium.ttf";
import bold from "@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf";
import { useFonts as useFontFiles } from "expo-font";
import { isIos } from "../platform";

/** The brand typeface, with a separate font family for each weight. */
export const gothamRoundedBold = "gothamRoundedBold";
export const gothamRoundedMedium = "gothamRoundedMedium";
export const gothamRoundedBook = "gothamRoundedBook";

/**
 * The bold font for the native card field. On iPhones, the field only finds a font by the name that is stored
 * in the font file.
 */
export const cardFieldFont = isIos ? "Nunito-Bold" : gothamRoundedBold;

const FILES = {
  [gothamRoundedBold]: bold,
  [gothamRoundedMedium]: medium,
  [gothamRoundedBook]: book,
};

/**
 * Whether the app can render text. On phones, the app has to wait for the font files, because text that is
 * rendered earlier keeps the wrong font. If the files can't be loaded, the app uses the phone's own font.
 */
export const useFonts = (): boolean => {
  const [areLoaded, error] = useFontFiles(FILES);
  return areLoaded || error !== null;
};
