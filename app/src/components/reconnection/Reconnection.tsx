import { useOnForeground } from "@quorvale/hooks";
import { useSelector } from "react-redux";
import type { AppState } from "../../store";

/**
 * Asks again for what the open screens show whenever the app comes back to the front: a phone may have closed its
 * connections meanwhile. After a lost connection the client does so.
 */
export const Reconnection = () => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  useOnForeground(() => client?.reconnectAndRefetch());
  return null;
};
