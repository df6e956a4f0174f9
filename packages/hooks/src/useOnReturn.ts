import { useEffect, useEffectEvent } from "react";
import { followReturns } from "./followReturns";

/** Calls `onReturn` each time the app comes back from the background, unless it is told not to wait for that. */
export const useOnReturn = (onReturn: () => unknown, isWaiting = true): void => {
  const tell = useEffectEvent(onReturn);
  useEffect(() => (isWaiting ? followReturns(() => tell()) : undefined), [isWaiting]);
};
