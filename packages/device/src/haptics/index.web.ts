import { recordCall } from "../simulator";
import type { HapticsService } from "./types";

export const haptics: HapticsService = {
  impactLight: () => {
    globalThis.navigator?.vibrate?.(20);
    recordCall("haptics", "impactLight");
  },
};
