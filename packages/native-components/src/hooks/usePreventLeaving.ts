import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useStore } from "react-redux";
import type { RootState } from "../reduxStore";

/**
 * Keeps a screen open while it has to be. `onLeave` learns of each try to leave it, and can let it go after all. The end of the
 * person's session closes it.
 */
export const usePreventLeaving = (isHeld: boolean, onLeave?: (leave: () => void) => void): void => {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  usePreventRemove(isHeld, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (store.getState().user.authorizedUserId == null) leave();
    else onLeave?.(leave);
  });
};
