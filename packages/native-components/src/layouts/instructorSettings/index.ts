export { SettingsDataLayer as InstructorSettings } from "./SettingsDataLayer";
