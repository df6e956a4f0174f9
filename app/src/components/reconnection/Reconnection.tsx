import { useApolloClient } from "@apollo/client/react";
import { networkState } from "@quorvale/device";
import { retryQueries } from "@quorvale/native-components/src/graphql/retryQueries";
import { useEffect } from "react";

/** Loads what the open screens lack as soon as the phone is connected again. */
export const Reconnection = () => {
  const client = useApolloClient();
  useEffect(() => {
    let wasConnected = true;
    return networkState.listen(({ isConnected, isInternetReachable }) => {
      const isOnline = isConnected && isInternetReachable !== false;
      if (isOnline && !wasConnected) retryQueries(client);
      wasConnected = isOnline;
    });
  }, [client]);
  return null;
};
