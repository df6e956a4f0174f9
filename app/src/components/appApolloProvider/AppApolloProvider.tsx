import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { AppState } from "../../store";
import { setFirebaseToken } from "../../store/apolloClient";
import { updateFirebaseToken } from "./AppApolloProvider.utils";

/** Draws the app as soon as there is a way to the API, and hands every later one to the same screens. */
export const AppApolloProvider = ({ children }: PropsWithChildren) => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  const dispatch = useDispatch();
  useEffect(() => {
    updateFirebaseToken({ setFirebaseToken: (token) => dispatch(setFirebaseToken(token)) });
  }, [dispatch]);
  return client && <ApolloProvider client={client}>{children}</ApolloProvider>;
};
