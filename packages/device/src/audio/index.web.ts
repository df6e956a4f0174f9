import { recordCall } from "../simulator";
import type { Sound } from "./types";

/** The sound for giving or receiving a tip. */
export const tipSound: Sound = {
  play: () => {
    // Without a network, the code may fail to load. Then there is no sound.
    import("./playTipSound").then(
      ({ playTipSound }) => playTipSound(),
      () => undefined,
    );
    recordCall("audio", "playTipSound");
  },
};
