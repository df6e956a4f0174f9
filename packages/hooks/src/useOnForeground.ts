import { useEffect, useEffectEvent } from "react";
import { subscribeToForeground } from "./subscribeToForeground";

/** Calls `onReturn` each time the app comes back from the background, unless it is told not to wait for that. */
export const useOnForeground = (onReturn: () => unknown, isWaiting = true): void => {
  const tell = useEffectEvent(onReturn);
  useEffect(() => (isWaiting ? subscribeToForeground(() => tell()) : undefined), [isWaiting]);
};
