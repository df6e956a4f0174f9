import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useStore } from "react-redux";
import type { RootState } from "../reduxStore";

/**
 * Prevents the user from leaving a screen while `isBlocked` is true. Each time the user tries to leave, `onLeaveAttempt` is
 * called, and can let them leave by calling `leave`. If the user has been signed out, the screen closes in any case.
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
