import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
};

const isAppActive = (): boolean => AppState.currentState === "active";

/**
 * Returns `[isActive]`, which says whether the app is in the foreground. Don't use `useState` here. Some
 * phones report that the app went to the background only when it returns. React could combine both changes
 * into one render, and the component would miss them.
 */
export const useIsAppActive = () => [useSyncExternalStore(subscribe, isAppActive)] as const;
