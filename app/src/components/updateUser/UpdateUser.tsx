import { useQuery } from "@apollo/client/react";
import { accessFlagsQuery } from "@quorvale/native-components/src/hooks/useAccessFlags";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { useIsAppActive } from "../../hooks/useIsAppActive";
import type { AppDispatch, AppState } from "../../store";
import { loadUser } from "../../userLoading";
import { generateUpdateUserInfo } from "./UpdateUser.utils";

/** Keeps the user and the access flags current: at each return to the app, and for each new token. */
export const UpdateUser = () => {
  const dispatch = useDispatch<AppDispatch>();
  const authToken = useSelector(({ user }: AppState) => user.authToken);
  const [isAppActive] = useIsAppActive();
  const { refetch } = useQuery(accessFlagsQuery, { variables: { input: {} } });
  useEffect(generateUpdateUserInfo({ isAppActive, loadUser: () => dispatch(loadUser()), refetch }), [
    authToken,
    isAppActive,
  ]);
  return null;
};
