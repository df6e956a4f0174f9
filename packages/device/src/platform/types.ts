import type { ComponentType, ReactElement } from "react";

export type PlatformName = "android" | "ios" | "web";

/** What services need around the app. It stands inside of what knows the safe area. */
export type PlatformProviderComponent = ComponentType<{ children: ReactElement }>;
