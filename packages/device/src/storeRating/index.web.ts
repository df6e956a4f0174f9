import { getSimulatedPhone } from "../simulator";
import type { StoreRatingService } from "./types";

export const storeRating: StoreRatingService = {
  ask: async () => {
    const phone = await getSimulatedPhone("Store rating");
    phone.record("storeRating", "ask");
    const { showRatingDialog } = await import("./RatingDialog");
    await showRatingDialog();
  },
};
