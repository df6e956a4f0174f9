import { platform } from "../platform";
import { settings } from "../settings";

/** A build without a key takes no updates. */
export const deploymentKey = platform === "ios" ? settings.CODE_PUSH_KEY_IOS : settings.CODE_PUSH_KEY_ANDROID;
