import { phone } from "../simulator/phone";
import type { NetworkStateService } from "./types";

/** A unit test has no browser that goes offline: it changes the simulated phone's `network`. */
export const networkState: NetworkStateService = {
  listen: (onReport) => {
    onReport(phone.state.network);
    return phone.subscribe("network", onReport);
  },
};
