import { type NetworkReport, networkState } from "@quorvale/device";
import { waitBriefly } from "./waitBriefly";

/** Whether the phone is connected to nothing at all. A server that can't be reached is another matter. */
export const getIsOffline = async (): Promise<boolean> => {
  const { promise, resolve } = Promise.withResolvers<NetworkReport>();
  const stop = networkState.listen(resolve);
  const report = await waitBriefly(promise);
  stop();
  return report?.type === "none";
};
