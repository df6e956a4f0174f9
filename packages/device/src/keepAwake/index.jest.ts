import { phone } from "../simulator/phone";
import type { KeepAwakeService } from "./types";

/** A unit test has no screen: it reads in the simulated phone's calls when the app held it awake. */
export const keepAwake: KeepAwakeService = {
  start: () => {
    phone.record("keepAwake", "start");
    return () => phone.record("keepAwake", "stop");
  },
};
