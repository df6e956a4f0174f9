import { crashReports, isAnyModalOpen, timeZone } from "@quorvale/device";
import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect } from "react";
import { AppState } from "react-native";

/**
 * The delay before a restart. If a notification or a link has opened the app, its page appears within this
 * time.
 */
const LINK_OPENING_MS = 2000;

const getCurrentRouteKey = () => navigationRef.current?.getCurrentRoute()?.key;

const restartIfTimeZoneChanged = async (previousRouteKey?: string) => {
  if (!(await timeZone.hasChanged())) return;
  const routeKey = previousRouteKey ?? getCurrentRouteKey();
  await new Promise((resolve) => setTimeout(resolve, LINK_OPENING_MS));
  // Restart only if this interrupts nothing, and the user hasn't opened another page. The screen for
  // broadcasting also counts as a modal.
  if (getCurrentRouteKey() === routeKey && !isAnyModalOpen() && !hasPendingWork())
    await timeZone.restartApp();
};

/**
 * Restarts the app if the phone's time zone has changed when the app returns to the foreground. Otherwise,
 * the app would continue to use the old time zone.
 *
 * The app doesn't restart if this would interrupt something, such as a broadcast or a half-written text. It
 * checks again the next time it returns to the foreground.
 */
export const RestartOnTimeZoneChange = () => {
  useEffect(() => {
    // Also check at the start, because a push message may have started the app long before the user opened
    // it.
    restartIfTimeZoneChanged().catch(crashReports.report);
    let previousRouteKey: string | undefined;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") restartIfTimeZoneChanged(previousRouteKey).catch(crashReports.report);
      // Remember the current page when the user leaves the app. On an iPhone, a pressed notification opens
      // its page before the app becomes active.
      else previousRouteKey = getCurrentRouteKey();
    });
    return () => subscription.remove();
  }, []);
  return null;
};
