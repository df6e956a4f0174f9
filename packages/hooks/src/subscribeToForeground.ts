import { AppState } from "react-native";

/**
 * Calls `onForeground` each time the app returns from the background, until the returned function is called. An iPhone also
 * reports a change when its notification center or a system prompt has covered the app. That doesn't count as a return.
 */
export const subscribeToForeground = (onForeground: () => unknown): (() => void) => {
  // A browser may open the page in a background tab.
  let wasInBackground = AppState.currentState === "background";
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "background") wasInBackground = true;
    if (state !== "active" || !wasInBackground) return;
    wasInBackground = false;
    onForeground();
  });
  return () => subscription.remove();
};
