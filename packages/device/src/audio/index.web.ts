import { recordCall } from "../simulator";
import type { Sound } from "./types";

/** Heard when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    // Without a network a page may not have the sound yet.
    import("./playTipSound").then(
      ({ playTipSound }) => playTipSound(),
      () => undefined,
    );
    recordCall("audio", "playTipSound");
  },
};
