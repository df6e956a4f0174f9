import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
};

const isAppActive = (): boolean => AppState.currentState === "active";

/**
 * Returns `[isActive]`, which says whether the app is in the foreground. This hook uses `useSyncExternalStore` because some
 * phones only report that the app went to the background when it returns. With `useState`, React could then combine both changes
 * into one render, and the component would miss both.
 */
export const useIsAppActive = () => [useSyncExternalStore(subscribe, isAppActive)] as const;
