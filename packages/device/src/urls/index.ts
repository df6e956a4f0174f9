import { Linking } from "react-native";
import { assertAllowedUrl, isAllowedUrl, isSettingsUrl } from "./allowedUrls";
import type { UrlOpener } from "./types";

export { isWebUrl } from "./allowedUrls";

export const urlOpener: UrlOpener = {
  canOpen: async (address) =>
    isAllowedUrl(address) && (isSettingsUrl(address) || (await Linking.canOpenURL(address))),
  open: async (address) => {
    assertAllowedUrl(address);
    // Only iOS knows the settings by an address.
    if (isSettingsUrl(address)) await Linking.openSettings();
    else await Linking.openURL(address);
  },
};
