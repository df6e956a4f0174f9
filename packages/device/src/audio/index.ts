import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";
import source from "./tip_sound.mp3";
import type { Sound } from "./types";

/** Loads the tip sound so that playing it doesn't interrupt a class or a broadcast. */
const loadTipSoundPlayer = async () => {
  // Without this mode, Android would pause the class when the tip sound plays. An iPhone wouldn't, so don't set the mode there:
  // that would change the sound of the class.
  if (platform === "android") await setAudioModeAsync({ interruptionMode: "mixWithOthers" });
  // Without this option, an iPhone would mute the whole app when the tip sound ends.
  return createAudioPlayer(source, { keepAudioSessionActive: true });
};

let player: Promise<AudioPlayer> | undefined;

const play = async () => {
  player ??= loadTipSoundPlayer();
  const loadedPlayer = await player;
  // Only rewind a sound that has played before. On an iPhone, seeking in a player that is still loading crashes the app.
  if (loadedPlayer.currentTime > 0) await loadedPlayer.seekTo(0);
  loadedPlayer.play();
};

/** The sound for giving or receiving a tip. */
export const tipSound: Sound = {
  play: () => {
    play().catch(() => undefined);
  },
};
