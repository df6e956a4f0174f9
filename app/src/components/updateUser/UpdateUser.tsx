import { useQuery } from "@apollo/client/react";
import { useIsAppActive } from "@quorvale/hooks";
import { accessFlagsQuery } from "@quorvale/native-components/src/hooks/useAccessFlags";
import { getSession } from "@quorvale/native-components/src/reduxStore";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppDispatch } from "../../store";
import { loadUser } from "../../userLoading";
import { generateUpdateUserInfo } from "./UpdateUser.utils";

/** Keeps the user and the access flags current: at each return to the app, and for each new session. */
export const UpdateUser = () => {
  const dispatch = useDispatch<AppDispatch>();
  const session = useSelector(getSession);
  const [isAppActive] = useIsAppActive();
  const { refetch } = useQuery(accessFlagsQuery, { variables: { input: {} } });
  useEffect(generateUpdateUserInfo({ isAppActive, loadUser: () => dispatch(loadUser()), refetch }), [
    isAppActive,
    session,
  ]);
  return null;
};
