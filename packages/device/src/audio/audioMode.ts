import { setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";

/**
 * Keeps the tip sound from stopping the music of other apps on an iPhone. Call this when the app's script starts: later, it would
 * change the sound of a class that is playing. Android is left out, because this call would switch its loudspeaker on.
 */
export const mixAudioWithOtherApps = (): void => {
  if (platform !== "ios") return;
  // The tip sound also plays without this mode.
  setAudioModeAsync({ interruptionMode: "mixWithOthers" }).catch(() => undefined);
};
