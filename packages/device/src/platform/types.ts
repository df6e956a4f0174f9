import type { ComponentType, ReactElement } from "react";

export type PlatformName = "android" | "ios" | "web";

/** Renders the providers that services need around the app. Render it inside the safe area provider. */
export type PlatformProviderComponent = ComponentType<{ children: ReactElement }>;
