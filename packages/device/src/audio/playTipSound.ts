import source from "./tip_sound.mp3";

/** Plays the tip sound. On the web, `source` is the URL of the sound file. Does nothing in unit tests, which have no `Audio`. */
export const playTipSound = (): void => {
  // Ignore errors, because browsers reject playback until the user has interacted with the page.
  globalThis.Audio && new Audio(String(source)).play().catch(() => undefined);
};
