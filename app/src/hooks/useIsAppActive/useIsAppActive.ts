import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const follow = (onChange: () => void) => {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
};

const getIsActive = (): boolean => AppState.currentState === "active";

/**
 * Whether the app is in the foreground, as a list of this one value. Each change is drawn for itself: a phone may tell
 * that the app had left only when it is back.
 */
export const useIsAppActive = () => [useSyncExternalStore(follow, getIsActive)] as const;
