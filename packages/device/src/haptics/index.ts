import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from "expo-haptics";
import { platform } from "../platform";
import type { HapticsService } from "./types";

export const haptics: HapticsService = {
  impactLight: () => {
    // Android's own effects heed the system's setting for touch feedback, its plain vibration doesn't.
    const impact =
      platform === "ios"
        ? impactAsync(ImpactFeedbackStyle.Light)
        : performAndroidHapticsAsync(AndroidHaptics.Virtual_Key);
    impact.catch(() => undefined);
  },
};
