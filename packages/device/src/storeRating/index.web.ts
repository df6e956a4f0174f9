import { platform } from "../platform";
import { getSimulatedPhone } from "../simulator";
import type { StoreRatingService } from "./types";

export const storeRating: StoreRatingService = {
  requestRating: async () => {
    // The web site isn't in any store.
    if (platform === "web") return;
    const phone = await getSimulatedPhone("Store rating");
    phone.record("storeRating", "requestRating");
    const { showRatingDialog } = await import("./RatingDialog");
    await showRatingDialog();
  },
};
