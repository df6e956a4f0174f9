import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";
import source from "./tip_sound.mp3";
import type { Sound } from "./types";

/** Loads the tip sound so that playing it doesn't interrupt a class or a broadcast. */
const loadTipSoundPlayer = async () => {
  // Keep Android from pausing the class when the tip sound plays. Don't set this mode on an iPhone, where it
  // would change the sound of the class.
  if (platform === "android") {
    // Set `playsInSilentMode` although the library documents it as the default. Without it, an Android phone on
    // vibrate or silent plays nothing.
    await setAudioModeAsync({ interruptionMode: "mixWithOthers", playsInSilentMode: true });
  }
  // Without this option, an iPhone would mute the whole app when the tip sound ends.
  return createAudioPlayer(source, { keepAudioSessionActive: true });
};

let player: Promise<AudioPlayer> | undefined;

const play = async () => {
  player ??= loadTipSoundPlayer();
  const loadedPlayer = await player;
  // Only rewind a sound that has played before. An iPhone's player may still be loading, and rewinding it
  // would crash the app.
  if (loadedPlayer.currentTime > 0) await loadedPlayer.seekTo(0);
  loadedPlayer.play();
};

/** Sound that plays when the user gives or receives a tip. */
export const tipSound: Sound = {
  play: () => {
    play().catch(() => undefined);
  },
};
