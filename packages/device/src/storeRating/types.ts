export type StoreRatingService = {
  /**
   * Asks the user to rate the app. If the phone can't ask inside the app, the app's page in the store opens
   * instead.
   */
  requestRating: () => Promise<void>;
};
