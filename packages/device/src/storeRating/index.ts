import { isAvailableAsync, requestReview } from "expo-store-review";
import { platform } from "../platform";
import { settings } from "../settings";
import { googlePlayUrl } from "../storeVersion/storeUrls";
import { urlOpener } from "../urls";
import type { StoreRatingService } from "./types";

const ratingUrl =
  platform === "ios"
    ? `https://apps.apple.com/app/id${settings.APP_STORE_ID}?action=write-review`
    : googlePlayUrl;

const requestInAppReview = async (): Promise<boolean> => {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
};

export const storeRating: StoreRatingService = {
  requestRating: async () => {
    if (!(await requestInAppReview())) await urlOpener.open(ratingUrl);
  },
};
