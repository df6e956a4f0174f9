import { reloadAppAsync } from "expo";
import type { TimeZoneService } from "./types";
import { hasTimeZoneChanged } from "./zoneAtStart";

export const timeZone: TimeZoneService = {
  hasChanged: async () => hasTimeZoneChanged(),
  restartApp: () => reloadAppAsync("The time zone has changed"),
};
