import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useEffect, useLayoutEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppState } from "../../store";
import { setFirebaseToken } from "../../store/apolloClient";
import { updateFirebaseToken } from "./AppApolloProvider.utils";

/** Draws the app as soon as there is a way to the API, and hands every later one to the same screens. */
export const AppApolloProvider = ({ children }: PropsWithChildren) => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  const dispatch = useDispatch();
  // A change of the store is drawn together with all effects. In a step of its own, the first screen shows before they run.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(client !== null), [client]);
  // Nothing is on screen before the answer, so the question doesn't wait for a first painting.
  useLayoutEffect(() => {
    updateFirebaseToken({ setFirebaseToken: (token) => dispatch(setFirebaseToken(token)) });
  }, [dispatch]);
  return client && isReady && <ApolloProvider client={client}>{children}</ApolloProvider>;
};
