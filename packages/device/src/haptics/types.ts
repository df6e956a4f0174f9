export type HapticsService = {
  /**
   * Makes the phone vibrate lightly for a moment, if the phone supports it and the user's settings allow it.
   */
  impactLight: () => void;
};
