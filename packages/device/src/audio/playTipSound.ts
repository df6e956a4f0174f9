import source from "./tip_sound.mp3";

/**
 * Plays the tip sound in a browser, where `source` is the URL of the sound file. Does nothing in unit tests,
 * which have no `Audio`.
 */
export const playTipSound = (): void => {
  // Ignore errors, because browsers play no sound before the user has pressed something on the page.
  globalThis.Audio && new Audio(String(source)).play().catch(() => undefined);
};
