import { Platform } from "react-native";
import type { PlatformName } from "./types";

export { PhoneProvider as PlatformProvider } from "./PhoneProvider";
export type { PlatformName } from "./types";

export const platform: PlatformName = Platform.OS === "ios" ? "ios" : "android";
