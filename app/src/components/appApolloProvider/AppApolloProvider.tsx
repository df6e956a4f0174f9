import { ApolloProvider } from "@apollo/client/react";
import { useOnForeground } from "@quorvale/hooks";
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppState } from "../../store";
import { setFirebaseToken } from "../../store/apolloClient";
import { updateFirebaseToken } from "./AppApolloProvider.utils";

/**
 * Renders the app as soon as there is an API client. The open screens stay mounted when the client is
 * replaced.
 */
export const AppApolloProvider = ({ children }: PropsWithChildren) => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  const hasNoToken = useSelector(({ apolloClient }: AppState) => apolloClient.firebaseToken === "");
  const dispatch = useDispatch();
  // Render the app one step after the client arrives. Otherwise, React would run the effects of the first
  // screen before it paints this screen.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(client !== null), [client]);
  const requestToken = () =>
    updateFirebaseToken({ setFirebaseToken: (token) => dispatch(setFirebaseToken(token)) });
  // Request the token at once, because the app renders nothing until it arrives. `useEffect` would first wait
  // for the screen to be painted.
  useLayoutEffect(requestToken, [dispatch]);
  // Without a token, no notification arrives. On Android, the request may fail right after the installation.
  useOnForeground(requestToken, hasNoToken);
  return client && isReady && <ApolloProvider client={client}>{children}</ApolloProvider>;
};
