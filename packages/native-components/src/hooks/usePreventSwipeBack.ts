import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/**
 * Disables the swipe-back gesture of iOS while `isBlocked` is true. `useBackHandler` can't intercept this
 * gesture, which would close the screen at once.
 */
export const usePreventSwipeBack = (isBlocked: boolean): void => {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isBlocked) return;
    navigation.setOptions({ gestureEnabled: false });
    // `undefined` restores the platform's default. `true` would also enable the gesture on Android.
    return () => navigation.setOptions({ gestureEnabled: undefined });
  }, [isBlocked, navigation]);
};
