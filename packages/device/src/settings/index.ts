import Constants from "expo-constants";
import { type Settings, sandboxSettings } from "./table";

export { type Settings, validateSettings } from "./table";

/** The app's settings as its build holds them. */
export const settings: Settings = { ...sandboxSettings, ...Constants.expoConfig?.extra?.settings };
