import { timeZone, useIsWindowOpen } from "@quorvale/device";
import { useOnReturn } from "@quorvale/hooks";
import { isAnythingUnfinished } from "@quorvale/native-components/src/hooks/useUnfinished";
import { useEffect, useEffectEvent } from "react";

/**
 * Starts the app anew when it comes to the front in another time zone: it would go on to show and store all times in that of its
 * start. Nothing begun gets lost by it, neither a broadcast or a payment nor a text; then it waits for the next return.
 */
export const TimeZone = () => {
  // The studio counts as a window.
  const isWindowOpen = useIsWindowOpen();
  const follow = async () => {
    if (isWindowOpen || isAnythingUnfinished()) return;
    if (await timeZone.hasChanged()) await timeZone.restartApp();
  };
  // A push message may have started the app long before it was opened.
  const followAtOnce = useEffectEvent(follow);
  useEffect(() => void followAtOnce(), []);
  useOnReturn(follow);
  return null;
};
