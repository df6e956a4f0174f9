import { setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";

/**
 * Lets the tip sound play on an iPhone without stopping the music of other apps. Call this when the app's script starts, because
 * a later call would change the sound of a class that is already playing. Does nothing on Android, where it would switch on the
 * loudspeaker.
 */
export const mixAudioWithOtherApps = (): void => {
  if (platform !== "ios") return;
  // Ignore errors, because the tip sound also plays without this mode.
  setAudioModeAsync({ interruptionMode: "mixWithOthers" }).catch(() => undefined);
};
