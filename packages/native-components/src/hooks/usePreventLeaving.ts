import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useStore } from "react-redux";
import type { RootState } from "../reduxStore";

/**
 * Keeps the user on a screen while `isBlocked` is true. Each attempt to leave calls `onLeaveAttempt`, which
 * can call `leave` to allow it after all. If the user has been signed out, the screen always closes.
 */
export const usePreventLeaving = (isBlocked: boolean, onLeaveAttempt?: (leave: () => void) => void): void => {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  usePreventRemove(isBlocked, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (store.getState().user.authorizedUserId == null) leave();
    else onLeaveAttempt?.(leave);
  });
};
