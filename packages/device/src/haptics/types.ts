export type HapticsService = {
  /** Gives a light tap, if the phone supports it and the user's settings allow it. */
  impactLight: () => void;
};
