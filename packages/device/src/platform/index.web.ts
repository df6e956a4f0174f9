import { startUpSettings } from "../settings/startUpSettings";
import type { PlatformName, PlatformProviderComponent } from "./types";

/**
 * The platform that the app runs as. The sandbox's page can run it as the app for Android or iPhones.
 * Everywhere else, it is the web site.
 */
export const platform: PlatformName = startUpSettings.platform ?? "web";

export const PlatformProvider: PlatformProviderComponent = ({ children }) => children;
