import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useStore } from "react-redux";
import type { RootState } from "../reduxStore";

/**
 * Keeps a screen open while it has to be. `onLeaveAttempt` learns of each try to leave it, and can let it go after all. The end of the
 * person's session closes it.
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
