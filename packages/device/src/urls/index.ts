import { Linking } from "react-native";
import { assertAllowedUrl, isAllowedUrl, isSettingsUrl } from "./allowedUrls";
import type { UrlOpener } from "./types";

export { isWebUrl } from "./allowedUrls";

export const urlOpener: UrlOpener = {
  canOpen: async (url) => isAllowedUrl(url) && (isSettingsUrl(url) || (await Linking.canOpenURL(url))),
  open: async (url) => {
    assertAllowedUrl(url);
    // Android has no URL for the settings, so they are opened by a function.
    if (isSettingsUrl(url)) await Linking.openSettings();
    else await Linking.openURL(url);
  },
};
