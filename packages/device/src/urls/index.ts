import { Linking } from "react-native";
import { assertAllowedUrl, isAllowedUrl, isSettingsUrl } from "./allowedUrls";
import type { UrlOpener } from "./types";

export { isWebUrl } from "./allowedUrls";
export type { OpenUrlOptions } from "./types";

export const urlOpener: UrlOpener = {
  canOpen: async (url) => isAllowedUrl(url) && (isSettingsUrl(url) || (await Linking.canOpenURL(url))),
  open: async (url) => {
    assertAllowedUrl(url);
    // Use this function for the phone's settings, because Android has no URL for them.
    if (isSettingsUrl(url)) await Linking.openSettings();
    else await Linking.openURL(url);
  },
};
