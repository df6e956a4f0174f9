export { ForwardArrow } from "./ForwardArrow";
export { SettingsItem } from "./SettingsItem";
export {
  generateSwitchToConsumerMode,
  generateSwitchToInstructorMode,
  getRouteRow,
  type SettingsRow,
  type SettingsSection,
} from "./SettingsMenu.utils";
export { SettingsMenuDataLayer as SettingsMenu } from "./SettingsMenuDataLayer";
