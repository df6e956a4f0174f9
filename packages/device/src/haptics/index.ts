import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from "expo-haptics";
import { platform } from "../platform";
import type { HapticsService } from "./types";

export const haptics: HapticsService = {
  impactLight: () => {
    // On Android, use the system's own haptic effects. Unlike plain vibration, they respect the user's
    // setting for touch feedback.
    const impact =
      platform === "ios"
        ? impactAsync(ImpactFeedbackStyle.Light)
        : performAndroidHapticsAsync(AndroidHaptics.Virtual_Key);
    impact.catch(() => undefined);
  },
};
