import { recordCall } from "../simulator";
import type { Sound } from "./types";

/** Sound that plays when the user gives or receives a tip. */
export const tipSound: Sound = {
  play: () => {
    // If this code can't be loaded, there is no sound.
    import("./playTipSound").then(
      ({ playTipSound }) => playTipSound(),
      () => undefined,
    );
    recordCall("audio", "playTipSound");
  },
};
