import source from "./tip_sound.mp3";

/** On the web an asset is its address; unit tests have nothing to play it with. */
export const playTipSound = (): void => {
  // A browser refuses to play before the person's first touch.
  globalThis.Audio && new Audio(String(source)).play().catch(() => undefined);
};
