import source from "./tip_sound.mp3";

/** Plays the sound, whose import is a URL on the web. Does nothing in unit tests, which have no `Audio`. */
export const playTipSound = (): void => {
  // Browsers reject playback until the user has interacted with the page.
  globalThis.Audio && new Audio(String(source)).play().catch(() => undefined);
};
