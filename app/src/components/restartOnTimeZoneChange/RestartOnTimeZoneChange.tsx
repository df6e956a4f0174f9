import { crashReports, isAnyModalOpen, timeZone } from "@quorvale/device";
import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect } from "react";
import { AppState } from "react-native";

/** Milliseconds in which a notification or a link opens its page, where one has brought the person back. */
const LINK_OPENING_MS = 2000;

const getCurrentRouteKey = () => navigationRef.current?.getCurrentRoute()?.key;

const restartIfTimeZoneChanged = async (previousRouteKey?: string) => {
  if (!(await timeZone.hasChanged())) return;
  const routeKey = previousRouteKey ?? getCurrentRouteKey();
  await new Promise((resolve) => setTimeout(resolve, LINK_OPENING_MS));
  // The studio counts as a window.
  if (getCurrentRouteKey() === routeKey && !isAnyModalOpen() && !hasPendingWork())
    await timeZone.restartApp();
};

/**
 * Starts the app anew when it comes to the front in another time zone: it would go on to show and store all times in that of its
 * start. Nothing begun gets lost by it, neither a broadcast or a payment nor a text; then it waits for the next return.
 */
export const RestartOnTimeZoneChange = () => {
  useEffect(() => {
    // A push message may have started the app long before it was opened.
    restartIfTimeZoneChanged().catch(crashReports.report);
    let previousRouteKey: string | undefined;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") restartIfTimeZoneChanged(previousRouteKey).catch(crashReports.report);
      // An iPhone opens a notification before it says that the app is in front.
      else previousRouteKey = getCurrentRouteKey();
    });
    return () => subscription.remove();
  }, []);
  return null;
};
