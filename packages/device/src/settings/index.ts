import Constants from "expo-constants";
import { type Settings, sandboxSettings } from "./table";

export { type Settings, validateSettings } from "./table";

/** The app's settings, as they were built into it. */
export const settings: Settings = { ...sandboxSettings, ...Constants.expoConfig?.extra?.settings };
