import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useStore } from "react-redux";
import type { RootState } from "../reduxStore";

/**
 * Prevents the user from leaving a screen while `isBlocked` is true. `onLeaveAttempt` is called for each attempt, and can allow
 * it by calling `leave`. When the user is signed out, the screen closes anyway.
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
