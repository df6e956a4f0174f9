import { startUpSettings } from "../settings/startUpSettings";
import type { PlatformName, PlatformProviderComponent } from "./types";

/** A page can be started as a phone; one that says nothing is the web build. */
export const platform: PlatformName = startUpSettings.platform ?? "web";

export const PlatformProvider: PlatformProviderComponent = ({ children }) => children;
