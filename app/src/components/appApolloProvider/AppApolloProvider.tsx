import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppState } from "../../store";
import { setFirebaseToken } from "../../store/apolloClient";
import { updateFirebaseToken } from "./AppApolloProvider.utils";

/**
 * Renders the app as soon as there is an API client. When the client is replaced, the open screens stay mounted and use the new
 * one.
 */
export const AppApolloProvider = ({ children }: PropsWithChildren) => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  const dispatch = useDispatch();
  // When the Redux store changes, React runs all effects before the screen is painted. Rendering the app in a separate step makes
  // the first screen appear before its effects run.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(client !== null), [client]);
  // Nothing is rendered until this request has finished, so it doesn't wait for a first paint as `useEffect` would.
  useLayoutEffect(() => {
    updateFirebaseToken({ setFirebaseToken: (token) => dispatch(setFirebaseToken(token)) });
  }, [dispatch]);
  return client && isReady && <ApolloProvider client={client}>{children}</ApolloProvider>;
};
