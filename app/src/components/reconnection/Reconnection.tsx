import { useApolloClient } from "@apollo/client/react";
import { retryQueries } from "@quorvale/native-components/src/graphql/retryQueries";
import { useEffect } from "react";
import { useIsAppActive } from "../../hooks/useIsAppActive";

/** Loads what the open screens lack whenever the app comes to the front. After a lost connection the client does so. */
export const Reconnection = () => {
  const client = useApolloClient();
  const [isAppActive] = useIsAppActive();
  useEffect(() => {
    if (isAppActive) retryQueries(client);
  }, [client, isAppActive]);
  return null;
};
