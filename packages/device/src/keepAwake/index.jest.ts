import { phone } from "../simulator/phone";
import type { KeepAwakeService } from "./types";

/** Records each start and stop in `phone.calls`, where unit tests can check them. */
export const keepAwake: KeepAwakeService = {
  start: () => {
    phone.record("keepAwake", "start");
    return () => phone.record("keepAwake", "stop");
  },
};
