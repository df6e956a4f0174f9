import { useOnForeground } from "@quorvale/hooks";
import { useSelector } from "react-redux";
import type { AppState } from "../../store";

/**
 * Refetches the data of all open screens when the app returns to the foreground. In the background, the phone
 * may have closed the app's connections.
 */
export const Reconnection = () => {
  const client = useSelector(({ apolloClient }: AppState) => apolloClient.client);
  useOnForeground(() => client?.reconnectAndRefetch());
  return null;
};
