import { recordCall } from "../simulator";
import type { Sound } from "./types";

/** Played when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    // Without a network, the code and the sound may not be loaded yet.
    import("./playTipSound").then(
      ({ playTipSound }) => playTipSound(),
      () => undefined,
    );
    recordCall("audio", "playTipSound");
  },
};
