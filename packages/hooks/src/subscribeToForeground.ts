import { AppState } from "react-native";

/**
 * Calls `onForeground` each time the app returns from the background, until the returned function is called. On an iPhone,
 * the app's state also changes when a system prompt or the notification center covers the app. This doesn't count as a
 * return.
 */
export const subscribeToForeground = (onForeground: () => unknown): (() => void) => {
  // A browser may load the page in a background tab. Opening that tab then counts as a return.
  let wasInBackground = AppState.currentState === "background";
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background") wasInBackground = true;
    if (state !== "active" || !wasInBackground) return;
    wasInBackground = false;
    onForeground();
  });
  return () => subscription.remove();
};
