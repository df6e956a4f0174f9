import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/** Whether the page that contains the component is on top of all others. Always true for components outside the pages. */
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
