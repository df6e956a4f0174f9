import { isAvailableAsync, requestReview } from "expo-store-review";
import { platform } from "../platform";
import { settings } from "../settings";
import { googlePlayPage } from "../storeVersion/pages";
import { urlOpener } from "../urls";
import type { StoreRatingService } from "./types";

const ratingPage =
  platform === "ios"
    ? `https://apps.apple.com/app/id${settings.APP_STORE_ID}?action=write-review`
    : googlePlayPage;

const askInApp = async (): Promise<boolean> => {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
};

export const storeRating: StoreRatingService = {
  ask: async () => {
    if (!(await askInApp())) await urlOpener.open(ratingPage);
  },
};
