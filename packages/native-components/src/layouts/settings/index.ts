export { SettingsDataLayer as Settings } from "./SettingsDataLayer";
