import { platform } from "../platform";
import { settings } from "../settings";

export const googlePlayUrl = `https://play.google.com/store/apps/details?id=${settings.GOOGLE_PLAY_PACKAGE}`;

/**
 * The URL where the newest version can be downloaded. Android can't use `APP_LINK`, which may be a share link: Android would open
 * it in the app itself.
 */
export const updateUrl = platform === "android" ? googlePlayUrl : settings.APP_LINK;
