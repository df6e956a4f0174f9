import { type NetworkReport, networkState } from "@quorvale/device";
import { withTimeout } from "./withTimeout";

/** Whether the phone has no network connection at all. If it has one, the server may still be unreachable. */
export const isDeviceOffline = async (): Promise<boolean> => {
  let unsubscribe = () => {};
  // Don't use `Promise.withResolvers` here. Safari before version 17.4 doesn't have it, so its users couldn't
  // send anything.
  const firstReport = new Promise<NetworkReport>((resolve) => {
    unsubscribe = networkState.listen(resolve);
  });
  const report = await withTimeout(firstReport);
  unsubscribe();
  return report?.type === "none";
};
