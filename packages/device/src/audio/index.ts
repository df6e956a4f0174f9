import { type AudioPlayer, createAudioPlayer } from "expo-audio";
import source from "./tip_sound.mp3";
import type { Sound } from "./types";

export type { Sound } from "./types";

let player: AudioPlayer | undefined;

/** Heard when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    player ??= createAudioPlayer(source);
    player.seekTo(0).then(
      () => player?.play(),
      () => undefined,
    );
  },
};
