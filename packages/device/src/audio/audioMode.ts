import { setAudioModeAsync } from "expo-audio";
import { platform } from "../platform";

/**
 * Otherwise an iPhone ends the music of other apps for the sound of a tip. Later this would change a class's own sound, so the
 * phones' script calls it when it starts. On Android it would switch the loudspeaker on.
 */
export const mixAudioWithOtherApps = (): void => {
  if (platform !== "ios") return;
  // Without it the sound is still heard.
  setAudioModeAsync({ interruptionMode: "mixWithOthers" }).catch(() => undefined);
};
