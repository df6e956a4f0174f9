import { phone } from "../simulator/phone";
import type { KeepAwakeService } from "./types";

/** Records the calls in the simulated phone, where unit tests can check them. */
export const keepAwake: KeepAwakeService = {
  start: () => {
    phone.record("keepAwake", "start");
    return () => phone.record("keepAwake", "stop");
  },
};
