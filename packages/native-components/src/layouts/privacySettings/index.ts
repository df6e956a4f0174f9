export { PrivacySettingsDataLayer as PrivacySettings } from "./PrivacySettingsDataLayer";
