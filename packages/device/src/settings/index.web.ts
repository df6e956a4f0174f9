import Constants from "expo-constants";
import { startUpSettings } from "./startUp";
import { type Settings, sandboxSettings } from "./table";

export { type Settings, validateSettings } from "./table";

const { platform: _platform, isPhoneSimulated: _isPhoneSimulated, ...fromPage } = startUpSettings;

/** The app's settings as its build holds them, under those that the page sets at start-up. */
export const settings: Settings = {
  ...sandboxSettings,
  ...Constants.expoConfig?.extra?.settings,
  ...fromPage,
};
