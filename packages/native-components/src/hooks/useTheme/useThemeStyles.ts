import type { StyleProp } from "react-native";
import { getThemeStyles, type StyleKey, type StyleKeys, type Stylesheets } from "../../utilities/theme";
import { useTheme } from "./useTheme";

/**
 * Returns a function that finds styles for the current theme. Like `getThemeStyles`, it takes the style keys of an element and,
 * optionally, the caller's own style: `themed("row", style)`.
 */
export const useThemeStyles = <const Sheets extends Stylesheets>(stylesheets: Sheets) => {
  const theme = useTheme();
  return <const Key extends StyleKey<Sheets>, Custom = never>(
    styleKeys: StyleKeys<Key>,
    custom?: StyleProp<Custom>,
  ) => getThemeStyles<Sheets, Key, Custom>({ custom, styleKeys, stylesheets, theme });
};
