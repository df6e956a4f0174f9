import { AppState } from "react-native";

/**
 * Calls back each time the app comes back from the background, until the returned function is called. An iPhone also tells when
 * its notification centre, or a question of its own, has lain over the app: nobody was away then.
 */
export const subscribeToForeground = (onForeground: () => unknown): (() => void) => {
  // A browser may open a page in a tab behind others.
  let wasInBackground = AppState.currentState === "background";
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background") wasInBackground = true;
    if (state !== "active" || !wasInBackground) return;
    wasInBackground = false;
    onForeground();
  });
  return () => subscription.remove();
};
