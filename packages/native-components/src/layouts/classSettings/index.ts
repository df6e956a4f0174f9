export { ClassSettingsDataLayer as ClassSettings } from "./ClassSettingsDataLayer";
