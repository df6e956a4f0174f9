import { startUpSettings } from "../settings/startUpSettings";
import type { PlatformName, PlatformProviderComponent } from "./types";

/** The sandbox's page can start the app as the one for Android or iPhones. Otherwise, it is the web site. */
export const platform: PlatformName = startUpSettings.platform ?? "web";

export const PlatformProvider: PlatformProviderComponent = ({ children }) => children;
