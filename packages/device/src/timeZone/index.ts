import codePush from "@code-push-next/react-native-code-push";
import { reloadAppAsync } from "expo";
import { deploymentKey } from "../appUpdates/deploymentKey";
import { hasTimeZoneChanged } from "./initialTimeZone";
import type { TimeZoneService } from "./types";

export const timeZone: TimeZoneService = {
  hasChanged: async () => hasTimeZoneChanged(),
  restartApp: async () => {
    // This restart has to start a waiting over-the-air update. `reloadAppAsync` would start the old code
    // again, and confirm the update by mistake.
    if (deploymentKey) codePush.restartApp();
    else await reloadAppAsync("The time zone has changed");
  },
};
