import { AppState } from "react-native";

/**
 * Calls `onForeground` each time the app returns from the background. Returns a function that unsubscribes.
 * On iPhones, a system prompt or the notification center can cover the app. Closing these doesn't count as a
 * return.
 */
export const subscribeToForeground = (onForeground: () => unknown): (() => void) => {
  // A browser may load the page in a background tab. Opening that tab counts as a return.
  let wasInBackground = AppState.currentState === "background";
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background") wasInBackground = true;
    if (state !== "active" || !wasInBackground) return;
    wasInBackground = false;
    onForeground();
  });
  return () => subscription.remove();
};
