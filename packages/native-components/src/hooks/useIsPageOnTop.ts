import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/** Whether no other page lies over the one that this stands on. Whatever stands above all pages is on top. */
export const useIsPageOnTop = (): boolean => {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const unfollow = [navigation?.addListener("focus", onChange), navigation?.addListener("blur", onChange)];
    return () => {
      for (const stop of unfollow) stop?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};
