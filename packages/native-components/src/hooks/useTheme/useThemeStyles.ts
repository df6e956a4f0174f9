import type { StyleProp } from "react-native";
import { getThemeStyles, type StyleKey, type StyleKeys, type Stylesheets } from "../../utilities/theme";
import { useTheme } from "./useTheme";

/**
 * The styles of a widget or screen in the theme that is drawn now. What it gives takes the keys of one element, and the caller's
 * own style, as `getThemeStyles` does: `themed("row", style)`.
 */
export const useThemeStyles = <const Sheets extends Stylesheets>(stylesheets: Sheets) => {
  const theme = useTheme();
  return <const Key extends StyleKey<Sheets>, Custom = never>(
    styleKeys: StyleKeys<Key>,
    custom?: StyleProp<Custom>,
  ) => getThemeStyles<Sheets, Key, Custom>({ custom, styleKeys, stylesheets, theme });
};
