import { type NetworkReport, networkState } from "@quorvale/device";
import { withTimeout } from "./withTimeout";

/** Whether the phone has no network connection at all. Even with a connection, the server may be unreachable. */
export const isDeviceOffline = async (): Promise<boolean> => {
  let unsubscribe = () => {};
  // Safari before 17.4 has no `Promise.withResolvers`. Using it here would keep such browsers from sending anything.
  const firstReport = new Promise<NetworkReport>((resolve) => {
    unsubscribe = networkState.listen(resolve);
  });
  const report = await withTimeout(firstReport);
  unsubscribe();
  return report?.type === "none";
};
