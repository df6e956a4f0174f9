export { SystemTheme } from "./SystemTheme";
