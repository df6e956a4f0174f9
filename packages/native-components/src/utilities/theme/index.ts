export { type ResolvedTheme, THEMES, type Theme } from "../../reduxStore/user/themes";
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
export { type ColorToken, type NumberToken, THEME_VALUES } from "./tokens";
