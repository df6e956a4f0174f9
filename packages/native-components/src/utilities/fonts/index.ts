import book from "@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf";
import medium from "@expo-google-fonts/nunito/500Medium/Nunito_500Medium.ttf";
import bold from "@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf";
import { useFonts as useFontFiles } from "expo-font";

/** The brand typeface, with a separate font family for each weight. */
export const gothamRoundedBold = "gothamRoundedBold";
export const gothamRoundedMedium = "gothamRoundedMedium";
export const gothamRoundedBook = "gothamRoundedBook";

const FILES = {
  [gothamRoundedBold]: bold,
  [gothamRoundedMedium]: medium,
  [gothamRoundedBook]: book,
};

/**
 * Whether text can be rendered. On phones, text keeps the wrong font if it is rendered before the font files have loaded, so
 * the app waits for them. If they fail to load, the app uses the phone's own font.
 */
export const useFonts = (): boolean => {
  const [areLoaded, error] = useFontFiles(FILES);
  return areLoaded || error !== null;
};
