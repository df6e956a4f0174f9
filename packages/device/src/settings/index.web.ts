import Constants from "expo-constants";
import { startUpSettings } from "./startUpSettings";
import { type Settings, sandboxSettings } from "./table";

export { type Settings, validateSettings } from "./table";

const { platform: _platform, isPhoneSimulated: _isPhoneSimulated, ...pageSettings } = startUpSettings;

/** The app's settings as its build holds them, under those that the page sets at start-up. */
export const settings: Settings = {
  ...sandboxSettings,
  ...Constants.expoConfig?.extra?.settings,
  ...pageSettings,
};
