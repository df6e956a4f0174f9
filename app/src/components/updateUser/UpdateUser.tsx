import { useQuery } from "@apollo/client/react";
import { useIsAppActive } from "@quorvale/hooks";
import { accessFlagsQuery } from "@quorvale/native-components/src/hooks/useAccessFlags";
import { getSessionKey } from "@quorvale/native-components/src/reduxStore";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch } from "../../store";
import { loadUser, showOfflineAlert } from "../../userLoading";

/**
 * The delay before the app tries again without a network. A laptop that was just opened is online by then.
 */
const RETRY_DELAY_MS = 5000;

/**
 * Reloads the user and the access flags when the app returns to the foreground, and when a new session
 * starts.
 */
export const UpdateUser = () => {
  const dispatch = useDispatch<AppDispatch>();
  const sessionKey = useSelector(getSessionKey);
  const [isAppActive] = useIsAppActive();
  // Loads the access flags. Like all active queries, this one is refetched when the app returns to the
  // foreground.
  useQuery(accessFlagsQuery, { variables: { input: {} } });
  useEffect(() => {
    if (!isAppActive) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const load = (onOffline: () => void) => void dispatch(loadUser(() => isCurrent && onOffline()));
    load(() => {
      timer = setTimeout(load, RETRY_DELAY_MS, showOfflineAlert);
    });
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [dispatch, isAppActive, sessionKey]);
  return null;
};
