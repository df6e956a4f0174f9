import { useEffect, useEffectEvent } from "react";
import { subscribeToForeground } from "./subscribeToForeground";

/** Calls `onForeground` each time the app returns from the background, as long as `isEnabled` is true. */
export const useOnForeground = (onForeground: () => unknown, isEnabled = true): void => {
  const handleForeground = useEffectEvent(onForeground);
  useEffect(() => (isEnabled ? subscribeToForeground(() => handleForeground()) : undefined), [isEnabled]);
};
