import { type NetworkReport, networkState } from "@quorvale/device";
import { withTimeout } from "./withTimeout";

/** Whether the phone is connected to nothing at all. A server that can't be reached is another matter. */
export const isDeviceOffline = async (): Promise<boolean> => {
  let unsubscribe = () => {};
  // Not by `Promise.withResolvers`: in a Safari before 17.4, which lacks it, nothing would be sent any more.
  const firstReport = new Promise<NetworkReport>((resolve) => {
    unsubscribe = networkState.listen(resolve);
  });
  const report = await withTimeout(firstReport);
  unsubscribe();
  return report?.type === "none";
};
