import { platform } from "../platform";
import { settings } from "../settings";

export const googlePlayUrl = `https://play.google.com/store/apps/details?id=${settings.GOOGLE_PLAY_PACKAGE}`;

/**
 * URL where the newest version can be downloaded. Android can't use `APP_LINK`: if that is a share link, Android opens it in the
 * app itself, not in the store.
 */
export const updateUrl = platform === "android" ? googlePlayUrl : settings.APP_LINK;
