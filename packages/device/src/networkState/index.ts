import { addEventListener } from "@react-native-community/netinfo";
import type { NetworkStateService } from "./types";

export type { ConnectionType, NetworkReport } from "./types";

export const networkState: NetworkStateService = {
  isSavingData: () => false,
  listen: (onReport) =>
    addEventListener(({ type, isConnected, isInternetReachable }) =>
      onReport(
        // At first, a phone reports the type "unknown" and no connection. Treat this as connected until the
        // phone has checked its network.
        type === "unknown"
          ? { type, isConnected: true, isInternetReachable: null }
          : { type, isConnected: isConnected ?? false, isInternetReachable },
      ),
    ),
};
