import { useEffect, useEffectEvent } from "react";
import { subscribeToForeground } from "./subscribeToForeground";

/** Calls `onForeground` each time the app comes back from the background, unless it is told not to wait for that. */
export const useOnForeground = (onForeground: () => unknown, isEnabled = true): void => {
  const handleForeground = useEffectEvent(onForeground);
  useEffect(() => (isEnabled ? subscribeToForeground(() => handleForeground()) : undefined), [isEnabled]);
};
