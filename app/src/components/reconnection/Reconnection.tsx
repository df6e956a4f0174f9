import { useOnForeground } from "@quorvale/hooks";
import { useSelector } from "react-redux";
import type { AppState } from "../../store";

/**
 * Refetches the data of all open screens each time the app returns to the foreground, because the phone may have closed the app's
 * connections while it was in the background. If the connection is lost while the app is open, the API client refetches by
 * itself.
 */
export const Reconnection = () => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  useOnForeground(() => client?.reconnectAndRefetch());
  return null;
};
