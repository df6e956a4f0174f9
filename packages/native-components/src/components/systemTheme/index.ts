export { getSystemTheme, SystemTheme } from "./SystemTheme";
