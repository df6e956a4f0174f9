import { phone } from "../simulator/phone";
import type { KeepAwakeService } from "./types";

/** Records the calls. Unit tests have no screen, so they check the simulated phone's calls instead. */
export const keepAwake: KeepAwakeService = {
  start: () => {
    phone.record("keepAwake", "start");
    return () => phone.record("keepAwake", "stop");
  },
};
