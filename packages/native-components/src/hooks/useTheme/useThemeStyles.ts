import type { StyleProp } from "react-native";
import { getThemeStyles, type StyleKey, type StyleKeys, type Stylesheets } from "../../utilities/theme";
import { useTheme } from "./useTheme";

/**
 * Returns a function for the styles of an element in the current theme. For example, `themed("row", style)`
 * returns the "row" styles, followed by the caller's own `style`. See `getThemeStyles`.
 */
export const useThemeStyles = <const Sheets extends Stylesheets>(stylesheets: Sheets) => {
  const theme = useTheme();
  return <const Key extends StyleKey<Sheets>, Custom = never>(
    styleKeys: StyleKeys<Key>,
    custom?: StyleProp<Custom>,
  ) => getThemeStyles<Sheets, Key, Custom>({ custom, styleKeys, stylesheets, theme });
};
