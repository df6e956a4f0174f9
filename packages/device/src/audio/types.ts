export type Sound = {
  /** Plays the sound once from its start. */
  play: () => void;
};
