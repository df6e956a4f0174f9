import { useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useStore } from "react-redux";
import type { RootState } from "../reduxStore";

/**
 * Keeps the user on a screen while `isBlocked` is true. Each attempt to leave calls `onLeaveAttempt`, which
 * can call `leave` to allow it after all, for example from an alert. If the user has been signed out, the
 * screen always closes.
 */
export const usePreventLeaving = (isBlocked: boolean, onLeaveAttempt?: (leave: () => void) => void): void => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const store = useStore<RootState>();
  usePreventRemove(isBlocked, ({ data }) => {
    const leave = () => {
      // The screen may have closed while an alert was waiting for the user. "Back" would then close the
      // screen below.
      const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
      if (isOpen) navigation.dispatch(data.action);
    };
    if (store.getState().user.authorizedUserId == null) leave();
    else onLeaveAttempt?.(leave);
  });
};
