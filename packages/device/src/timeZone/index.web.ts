import { getSimulatedPhone } from "../simulator";
import type { TimeZoneService } from "./types";

const getPhone = () => getSimulatedPhone("Time zone");

export const timeZone: TimeZoneService = {
  hasChanged: async () => (await getPhone()).state.hasTimeZoneChanged,
  restartApp: async () => {
    (await getPhone()).record("timeZone", "restartApp");
    // Unit tests have no page to reload.
    globalThis.location?.reload();
  },
};
