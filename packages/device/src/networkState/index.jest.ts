import { phone } from "../simulator/phone";
import type { NetworkStateService } from "./types";

/**
 * The network state in unit tests. Unit tests have no browser that can go offline, so they change the simulated phone's `network`
 * instead.
 */
export const networkState: NetworkStateService = {
  listen: (onReport) => {
    onReport(phone.state.network);
    return phone.subscribe("network", onReport);
  },
};
