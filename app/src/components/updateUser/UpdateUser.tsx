import { useQuery } from "@apollo/client/react";
import { useIsAppActive } from "@quorvale/hooks";
import { accessFlagsQuery } from "@quorvale/native-components/src/hooks/useAccessFlags";
import { getSession } from "@quorvale/native-components/src/reduxStore";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch } from "../../store";
import { loadUser } from "../../userLoading";

/** Keeps the user and the access flags current: at each return to the app, and for each new session. */
export const UpdateUser = () => {
  const dispatch = useDispatch<AppDispatch>();
  const session = useSelector(getSession);
  const [isAppActive] = useIsAppActive();
  // As any query on screen it is asked again at each return.
  useQuery(accessFlagsQuery, { variables: { input: {} } });
  useEffect(() => {
    if (isAppActive) void dispatch(loadUser());
  }, [dispatch, isAppActive, session]);
  return null;
};
