import { platform } from "../platform";
import { settings } from "../settings";

export const googlePlayUrl = `https://play.google.com/store/apps/details?id=${settings.GOOGLE_PLAY_PACKAGE}`;

/**
 * URL where the newest version can be downloaded. Don't use `APP_LINK` on Android: a share link would open
 * the app itself, not the store.
 */
export const updateUrl = platform === "android" ? googlePlayUrl : settings.APP_LINK;
