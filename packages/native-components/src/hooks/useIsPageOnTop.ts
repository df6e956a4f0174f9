import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/**
 * Whether the component's page isn't covered by another page. Always true for components that aren't part of
 * a page.
 */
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
