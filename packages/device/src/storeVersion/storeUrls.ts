import { platform } from "../platform";
import { settings } from "../settings";

export const googlePlayUrl = `https://play.google.com/store/apps/details?id=${settings.GOOGLE_PLAY_PACKAGE}`;

/** The download link may be one of the share links, which Android hands back to the app. */
export const updateUrl = platform === "android" ? googlePlayUrl : settings.APP_LINK;
