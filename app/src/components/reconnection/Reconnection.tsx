import { useApolloClient } from "@apollo/client/react";
import { useIsAppActive } from "@quorvale/hooks";
import { renewQueries } from "@quorvale/native-components/src/graphql/retryQueries";
import { useEffect, useRef } from "react";

/**
 * Asks again for what the open screens show whenever the app comes back to the front: a phone may have closed its
 * connections meanwhile. After a lost connection the client does so.
 */
export const Reconnection = () => {
  const client = useApolloClient();
  const [isAppActive] = useIsAppActive();
  const wasActive = useRef(isAppActive);
  useEffect(() => {
    if (isAppActive && !wasActive.current) renewQueries(client);
    wasActive.current = isAppActive;
  }, [client, isAppActive]);
  return null;
};
