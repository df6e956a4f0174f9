import { noteCall } from "../simulator";
import type { Sound } from "./types";

export type { Sound } from "./types";

/** Heard when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    void import("./playTipSound").then(({ playTipSound }) => playTipSound());
    noteCall("audio", "playTipSound");
  },
};
