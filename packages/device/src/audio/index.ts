import { createAudioPlayer } from "expo-audio";
import source from "./tip_sound.mp3";
import type { Sound } from "./types";

export type { Sound } from "./types";

const player = createAudioPlayer(source);

/** Heard when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    player.seekTo(0).then(
      () => player.play(),
      () => undefined,
    );
  },
};
