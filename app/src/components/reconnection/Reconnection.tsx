import { useOnForeground } from "@quorvale/hooks";
import { useSelector } from "react-redux";
import type { AppState } from "../../store";

/**
 * Refetches the data of all open screens each time the app returns to the foreground, because the phone may have closed the app's
 * connections in the meantime. After a lost connection, the API client refetches by itself.
 */
export const Reconnection = () => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  useOnForeground(() => client?.reconnectAndRefetch());
  return null;
};
