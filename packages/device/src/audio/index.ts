import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";
import source from "./tip_sound.mp3";
import type { Sound } from "./types";

/** The class or the broadcast under the sound goes on. */
const loadPlayer = async () => {
  // Otherwise an Android phone would pause the class. An iPhone wouldn't, and would change the class's own sound by this.
  if (platform === "android") await setAudioModeAsync({ interruptionMode: "mixWithOthers" });
  // Otherwise an iPhone would fall silent when the sound ends.
  return createAudioPlayer(source, { keepAudioSessionActive: true });
};

let player: Promise<AudioPlayer> | undefined;

const play = async () => {
  player ??= loadPlayer();
  const loadedPlayer = await player;
  // An iPhone ends the app when a player is to go back that is still loading.
  if (loadedPlayer.currentTime > 0) await loadedPlayer.seekTo(0);
  loadedPlayer.play();
};

/** Heard when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    play().catch(() => undefined);
  },
};
