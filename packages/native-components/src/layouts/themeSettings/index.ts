export { ThemeSettingsDataLayer as ThemeSettings } from "./ThemeSettingsDataLayer";
