import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
};

const isAppActive = (): boolean => AppState.currentState === "active";

/**
 * `[isActive]`: whether the app is in the foreground. Some phones report that it went to the background only when it is
 * back. With a `useState` React could draw both changes as one, and the return would go unnoticed; here it draws each.
 */
export const useIsAppActive = () => [useSyncExternalStore(subscribe, isAppActive)] as const;
