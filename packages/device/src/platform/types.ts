import type { ComponentType, ReactElement } from "react";

export type PlatformName = "android" | "ios" | "web";

/**
 * Component with the React providers that some services need around the app. It has to be inside the safe
 * area provider.
 */
export type PlatformProviderComponent = ComponentType<{ children: ReactElement }>;
