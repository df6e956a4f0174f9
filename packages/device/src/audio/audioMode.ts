import { setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";

/**
 * Keeps the tip sound from stopping the music of other apps on an iPhone. Call this when the app's script
 * starts, because a later call would change the sound of a running class. Does nothing on Android, where it
 * would switch on the loudspeaker.
 */
export const mixAudioWithOtherApps = (): void => {
  if (platform !== "ios") return;
  // Ignore errors, because the tip sound also plays without this mode.
  setAudioModeAsync({ interruptionMode: "mixWithOthers" }).catch(() => undefined);
};
