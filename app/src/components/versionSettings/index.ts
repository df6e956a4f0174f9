export { VersionSettingsDataLayer as VersionSettings } from "./VersionSettingsDataLayer";
