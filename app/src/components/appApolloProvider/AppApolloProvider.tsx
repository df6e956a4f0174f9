import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppState } from "../../store";
import { setFirebaseToken } from "../../store/apolloClient";
import { updateFirebaseToken } from "./AppApolloProvider.utils";

/**
 * Renders the app as soon as there is an API client. If the client is replaced, the open screens stay mounted and use the new
 * client.
 */
export const AppApolloProvider = ({ children }: PropsWithChildren) => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  const dispatch = useDispatch();
  // Renders the app in a separate step, so that the first screen appears before its effects run. If the change of the Redux store
  // rendered the app directly, React would run these effects before it paints the screen.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(client !== null), [client]);
  // The app renders nothing until the token has arrived. A layout effect requests it at once, while `useEffect` would first wait
  // for the screen to be painted.
  useLayoutEffect(() => {
    updateFirebaseToken({ setFirebaseToken: (token) => dispatch(setFirebaseToken(token)) });
  }, [dispatch]);
  return client && isReady && <ApolloProvider client={client}>{children}</ApolloProvider>;
};
