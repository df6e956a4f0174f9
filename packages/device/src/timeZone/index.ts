import codePush from "@code-push-next/react-native-code-push";
import { reloadAppAsync } from "expo";
import { deploymentKey } from "../appUpdates/deploymentKey";
import { hasTimeZoneChanged } from "./initialTimeZone";
import type { TimeZoneService } from "./types";

export const timeZone: TimeZoneService = {
  hasChanged: async () => hasTimeZoneChanged(),
  restartApp: async () => {
    // If an over-the-air update is waiting for the next start, this restart has to start the update. `reloadAppAsync` would start
    // the old code again, which would confirm the update by mistake.
    if (deploymentKey) codePush.restartApp();
    else await reloadAppAsync("The time zone has changed");
  },
};
