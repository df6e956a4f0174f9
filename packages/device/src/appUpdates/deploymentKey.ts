import { platform } from "../platform";
import { settings } from "../settings";

/** The key for over-the-air updates. A build without a key receives no updates. */
export const deploymentKey = platform === "ios" ? settings.CODE_PUSH_KEY_IOS : settings.CODE_PUSH_KEY_ANDROID;
