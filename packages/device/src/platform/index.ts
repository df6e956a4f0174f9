import { Platform } from "react-native";
import type { PlatformName } from "./types";

export { PhoneProvider as PlatformProvider } from "./PhoneProvider";

export const platform: PlatformName = Platform.OS === "ios" ? "ios" : "android";
