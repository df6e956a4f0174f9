import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
};

const isAppActive = (): boolean => AppState.currentState === "active";

/**
 * Returns `[isActive]`, which says whether the app is in the foreground. Some phones don't report that the app went to the
 * background until it returns to the foreground. With `useState`, React could then combine both changes into one render, and the
 * component would miss both. `useSyncExternalStore` prevents this.
 */
export const useIsAppActive = () => [useSyncExternalStore(subscribe, isAppActive)] as const;
