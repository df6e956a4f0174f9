import { phone } from "../simulator/phone";
import type { NetworkStateService } from "./types";

/**
 * The network state in unit tests. To simulate a lost network, tests change the simulated phone's `network`.
 */
export const networkState: NetworkStateService = {
  isSavingData: () => false,
  listen: (onReport) => {
    onReport(phone.state.network);
    return phone.subscribe("network", onReport);
  },
};
