import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";
import source from "./tip_sound.mp3";
import type { Sound } from "./types";

/** Loads the tip sound in such a way that a class or broadcast continues while it plays. */
const loadPlayer = async () => {
  // Without this mode, Android would pause the class. An iPhone wouldn't, but setting the mode would change the sound of the
  // class.
  if (platform === "android") await setAudioModeAsync({ interruptionMode: "mixWithOthers" });
  // Without this option, an iPhone would mute the whole app when the tip sound ends.
  return createAudioPlayer(source, { keepAudioSessionActive: true });
};

let player: Promise<AudioPlayer> | undefined;

const play = async () => {
  player ??= loadPlayer();
  const loadedPlayer = await player;
  // On an iPhone, seeking in a player that is still loading crashes the app.
  if (loadedPlayer.currentTime > 0) await loadedPlayer.seekTo(0);
  loadedPlayer.play();
};

/** Played when a tip is given or received. */
export const tipSound: Sound = {
  play: () => {
    play().catch(() => undefined);
  },
};
