import { crashReports, isAnyModalOpen, timeZone } from "@quorvale/device";
import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect } from "react";
import { AppState } from "react-native";

/** In milliseconds. If a notification or a link has brought the user back, its page opens within this time. */
const LINK_OPENING_MS = 2000;

const getCurrentRouteKey = () => navigationRef.current?.getCurrentRoute()?.key;

const restartIfTimeZoneChanged = async (previousRouteKey?: string) => {
  if (!(await timeZone.hasChanged())) return;
  const routeKey = previousRouteKey ?? getCurrentRouteKey();
  await new Promise((resolve) => setTimeout(resolve, LINK_OPENING_MS));
  // The instructor's studio counts as a modal, too.
  if (getCurrentRouteKey() === routeKey && !isAnyModalOpen() && !hasPendingWork())
    await timeZone.restartApp();
};

/**
 * Restarts the app if it returns to the foreground in another time zone. Otherwise, it would go on showing and saving times in
 * the old one.
 *
 * While a restart would interrupt something, such as a broadcast, a payment or a half-written text, the app keeps running, and
 * checks again the next time it returns to the foreground.
 */
export const RestartOnTimeZoneChange = () => {
  useEffect(() => {
    // A push message may have started the app long before the user opened it.
    restartIfTimeZoneChanged().catch(crashReports.report);
    let previousRouteKey: string | undefined;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") restartIfTimeZoneChanged(previousRouteKey).catch(crashReports.report);
      // The route has to be read before the user returns: an iPhone opens a notification's page before it reports that the app is
      // active.
      else previousRouteKey = getCurrentRouteKey();
    });
    return () => subscription.remove();
  }, []);
  return null;
};
