import Constants from "expo-constants";
import { startUpSettings } from "./startUpSettings";
import { type Settings, sandboxSettings } from "./table";

export { type Settings, validateSettings } from "./table";

const { platform: _platform, isPhoneSimulated: _isPhoneSimulated, ...pageSettings } = startUpSettings;

/** The settings that were built into the app. The page can override them before the app starts. */
export const settings: Settings = {
  ...sandboxSettings,
  ...Constants.expoConfig?.extra?.settings,
  ...pageSettings,
};
