import { nativeApplicationVersion } from "expo-application";
import { platform } from "../platform";
import { settings } from "../settings";
import { isNewerVersion } from "./isNewerVersion";
import { googlePlayUrl, updateUrl } from "./storeUrls";
import type { StoreVersionService } from "./types";

// Google Play has no address that answers the version alone: it stands in the data of the app's page.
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

/** What the store said in this run, a page without a version included: Google's has some 200 kB. */
let response: { version: string | undefined } | undefined;

export const storeVersion: StoreVersionService = {
  updateUrl,
  check: async () => {
    response ??= { version: store.version.exec(await (await fetch(store.url)).text())?.[1] };
    const { version } = response;
    if (!version || !nativeApplicationVersion) throw new Error("The store doesn't tell the app's version");
    return { isUpdateNeeded: isNewerVersion(version, nativeApplicationVersion) };
  },
};
