export { DirectMessageSettingsDataLayer as DirectMessageSettings } from "./DirectMessageSettingsDataLayer";
