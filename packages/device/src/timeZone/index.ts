import codePush from "@code-push-next/react-native-code-push";
import { reloadAppAsync } from "expo";
import { deploymentKey } from "../appUpdates/deploymentKey";
import { hasTimeZoneChanged } from "./initialTimeZone";
import type { TimeZoneService } from "./types";

export const timeZone: TimeZoneService = {
  hasChanged: async () => hasTimeZoneChanged(),
  restartApp: async () => {
    // An update that waits for the next start has to run now: the old code would confirm it in its place.
    if (deploymentKey) codePush.restartApp();
    else await reloadAppAsync("The time zone has changed");
  },
};
