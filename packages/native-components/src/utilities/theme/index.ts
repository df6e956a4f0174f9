export {
  createStylesheets,
  fromTemplate,
  generateGetPressedThemeStyles,
  getThemeColor,
  getThemeKey,
  getThemeStyles,
  getThemeValue,
  type StyleKey,
  type StyleKeys,
  type Stylesheets,
} from "./theme";
export { type ResolvedTheme, THEMES, type Theme } from "./themes";
export { type ColorToken, type NumberToken, THEME_VALUES } from "./tokens";
