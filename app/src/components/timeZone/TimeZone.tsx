import { crashReports, isAnyModalOpen, timeZone } from "@quorvale/device";
import { hasPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect } from "react";
import { AppState } from "react-native";

/** Milliseconds in which a notification or a link opens its page, where one has brought the person back. */
const TIME_TO_OPEN = 2000;

const getPage = () => navigationRef.current?.getCurrentRoute()?.key;

const follow = async (leftPage?: string) => {
  if (!(await timeZone.hasChanged())) return;
  const page = leftPage ?? getPage();
  await new Promise((resolve) => setTimeout(resolve, TIME_TO_OPEN));
  // The studio counts as a window.
  if (getPage() === page && !isAnyModalOpen() && !hasPendingWork()) await timeZone.restartApp();
};

/**
 * Starts the app anew when it comes to the front in another time zone: it would go on to show and store all times in that of its
 * start. Nothing begun gets lost by it, neither a broadcast or a payment nor a text; then it waits for the next return.
 */
export const TimeZone = () => {
  useEffect(() => {
    // A push message may have started the app long before it was opened.
    follow().catch(crashReports.report);
    let leftPage: string | undefined;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") follow(leftPage).catch(crashReports.report);
      // An iPhone opens a notification before it says that the app is in front.
      else leftPage = getPage();
    });
    return () => subscription.remove();
  }, []);
  return null;
};
