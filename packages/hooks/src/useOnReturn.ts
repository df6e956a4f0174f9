import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";

/**
 * Calls `onReturn` each time the app comes back from the background, unless it is told not to wait for that. An iPhone also
 * tells when its notification centre, or a question of its own, has lain over the app: nobody was away then.
 */
export const useOnReturn = (onReturn: () => unknown, isWaiting = true): void => {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isWaiting) return;
    // A browser may open a page in a tab behind others.
    let isAway = AppState.currentState === "background";
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "background") isAway = true;
      if (state !== "active" || !isAway) return;
      isAway = false;
      tell();
    });
    return () => subscription.remove();
  }, [isWaiting]);
};
