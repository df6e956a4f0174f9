import Constants from "expo-constants";
import { type Settings, sandboxSettings } from "./table";

export { type Settings, validateSettings } from "./table";

/** The settings that were built into the app. */
export const settings: Settings = { ...sandboxSettings, ...Constants.expoConfig?.extra?.settings };
