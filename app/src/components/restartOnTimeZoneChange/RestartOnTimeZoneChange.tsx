import { crashReports, isAnyModalOpen, timeZone } from "@quorvale/device";
import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect } from "react";
import { AppState } from "react-native";

/**
 * How long to wait before a restart, in milliseconds. If the user has returned through a notification or a link, its page opens
 * within this time.
 */
const LINK_OPENING_MS = 2000;

const getCurrentRouteKey = () => navigationRef.current?.getCurrentRoute()?.key;

const restartIfTimeZoneChanged = async (previousRouteKey?: string) => {
  if (!(await timeZone.hasChanged())) return;
  const routeKey = previousRouteKey ?? getCurrentRouteKey();
  await new Promise((resolve) => setTimeout(resolve, LINK_OPENING_MS));
  // Restart only if the user hasn't opened another page and nothing would be interrupted. The instructor's studio counts as a
  // modal, too.
  if (getCurrentRouteKey() === routeKey && !isAnyModalOpen() && !hasPendingWork())
    await timeZone.restartApp();
};

/**
 * Restarts the app if the phone's time zone has changed when the app returns to the foreground. Without a restart, the app would
 * continue to show and save times in the old time zone.
 *
 * If a restart would interrupt something, such as a broadcast, a payment or a half-written text, the app keeps running. It then
 * checks again the next time it returns to the foreground.
 */
export const RestartOnTimeZoneChange = () => {
  useEffect(() => {
    // A push message may have started the app long before the user opened it, so the time zone may already have changed.
    restartIfTimeZoneChanged().catch(crashReports.report);
    let previousRouteKey: string | undefined;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") restartIfTimeZoneChanged(previousRouteKey).catch(crashReports.report);
      // Remember the current page when the user leaves. It would be too late when they return, because an iPhone opens the page
      // of a pressed notification before it reports that the app is active.
      else previousRouteKey = getCurrentRouteKey();
    });
    return () => subscription.remove();
  }, []);
  return null;
};
