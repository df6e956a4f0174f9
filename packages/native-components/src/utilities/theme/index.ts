export {
  createStylesheets,
  fromTemplate,
  generateGetPressedThemeStyles,
  getThemeColor,
  getThemeKey,
  getThemeStyles,
  getThemeValue,
  type Stylesheets,
} from "./theme";
export { type ResolvedTheme, THEMES, type Theme } from "./themes";
export { type ColorToken, type NumberToken, THEME_VALUES } from "./tokens";
