import { phone } from "../simulator/phone";
import type { NetworkStateService } from "./types";

/**
 * The network state in unit tests, which have no browser that can go offline. They change `network` of the simulated phone
 * instead.
 */
export const networkState: NetworkStateService = {
  listen: (onReport) => {
    onReport(phone.state.network);
    return phone.subscribe("network", onReport);
  },
};
