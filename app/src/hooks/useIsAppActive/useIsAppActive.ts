import { useEffect, useState } from "react";
import { AppState } from "react-native";

const isActive = (state?: string | null): boolean => state === "active";

export const generateAddAppStateListeners =
  ({ setIsAppActive }: { setIsAppActive: (isAppActive: boolean) => void }) =>
  () => {
    const subscription = AppState.addEventListener("change", (state) => setIsAppActive(isActive(state)));
    return () => subscription.remove();
  };

/** Whether the app is in the foreground, as a list of this one value. */
export const useIsAppActive = () => {
  const [isAppActive, setIsAppActive] = useState(() => isActive(AppState.currentState));
  useEffect(generateAddAppStateListeners({ setIsAppActive }), []);
  return [isAppActive] as const;
};
