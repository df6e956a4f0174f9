import { startUpSettings } from "../settings/startUp";
import { getSimulatedPhone } from "../simulator";
import type { HapticsService } from "./types";

export type { HapticsService } from "./types";

export const haptics: HapticsService = {
  impactLight: () => {
    globalThis.navigator?.vibrate?.(20);
    if (!startUpSettings.isPhoneSimulated) return;
    void getSimulatedPhone("Haptics").then((phone) => phone.record("haptics", "impactLight"));
  },
};
