import { nativeApplicationVersion } from "expo-application";
import { platform } from "../platform";
import { settings } from "../settings";
import { isNewerVersion } from "./isNewerVersion";
import { googlePlayUrl, updateUrl } from "./storeUrls";
import type { StoreVersionService } from "./types";

// Read Google Play's version from the app's page in the store, because there is no API for it.
const store =
  platform === "ios"
    ? {
        url: `https://itunes.apple.com/lookup?id=${settings.APP_STORE_ID}`,
        version: /"version":\s*"([\d.]+)"/,
      }
    : {
        url: `${googlePlayUrl}&hl=en`,
        version: /\[\[\["([\d.]+)"\]\]/,
      };

/**
 * The store's response, cached until the app restarts. Even a response without a version is kept, because
 * Google's page is large (200 kB).
 */
let response: { version: string | undefined } | undefined;

export const storeVersion: StoreVersionService = {
  updateUrl,
  check: async () => {
    response ??= { version: store.version.exec(await (await fetch(store.url)).text())?.[1] };
    const { version } = response;
    if (!version || !nativeApplicationVersion)
      throw new Error("The app's version couldn't be read from the store or from the phone");
    return { isUpdateNeeded: isNewerVersion(version, nativeApplicationVersion) };
  },
};
