import { AppState } from "react-native";

/**
 * Calls back each time the app comes back from the background, until the returned function is called. An iPhone also tells when
 * its notification centre, or a question of its own, has lain over the app: nobody was away then.
 */
export const subscribeToForeground = (onReturn: () => unknown): (() => void) => {
  // A browser may open a page in a tab behind others.
  let isAway = AppState.currentState === "background";
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background") isAway = true;
    if (state !== "active" || !isAway) return;
    isAway = false;
    onReturn();
  });
  return () => subscription.remove();
};
