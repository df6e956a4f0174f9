import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";

/** Calls `onReturn` each time the app comes to the front, unless it is told not to wait for that. */
export const useOnReturn = (onReturn: () => unknown, isWaiting = true): void => {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isWaiting) return;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") tell();
    });
    return () => subscription.remove();
  }, [isWaiting]);
};
