export type HapticsService = {
  /** A light tap, felt only where the phone can and its person lets it. */
  impactLight: () => void;
};
