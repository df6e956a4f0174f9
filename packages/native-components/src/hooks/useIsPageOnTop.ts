import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/** Whether no other page lies over the one that this stands on. Whatever stands above all pages is on top. */
export const useIsPageOnTop = (): boolean => {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const unsubscribers = [
      navigation?.addListener("focus", onChange),
      navigation?.addListener("blur", onChange),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};
