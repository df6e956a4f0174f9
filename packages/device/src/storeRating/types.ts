export type StoreRatingService = {
  /** Asks the person to rate the app, on its page in the store when the phone can't ask inside the app. */
  requestRating: () => Promise<void>;
};
