import { nativeApplicationVersion } from "expo-application";
import { platform } from "../platform";
import { settings } from "../settings";
import { isNewerVersion } from "./isNewerVersion";
import { googlePlayPage, updateAddress } from "./pages";
import type { StoreVersionService } from "./types";

// Google Play has no address that answers the version alone: it stands in the data of the app's page.
const store =
  platform === "ios"
    ? {
        address: `https://itunes.apple.com/lookup?id=${settings.APP_STORE_ID}`,
        version: /"version":\s*"([\d.]+)"/,
      }
    : {
        address: `${googlePlayPage}&hl=en`,
        version: /\[\[\["([\d.]+)"\]\]/,
      };

export const storeVersion: StoreVersionService = {
  updateAddress,
  check: async () => {
    const answer = await fetch(store.address);
    const version = store.version.exec(await answer.text())?.[1];
    if (!version || !nativeApplicationVersion) throw new Error("The store doesn't tell the app's version");
    return { isNeeded: isNewerVersion(version, nativeApplicationVersion) };
  },
};
