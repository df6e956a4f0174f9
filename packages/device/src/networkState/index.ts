import { addEventListener } from "@react-native-community/netinfo";
import type { NetworkStateService } from "./types";

export type { ConnectionType, NetworkReport } from "./types";

export const networkState: NetworkStateService = {
  listen: (onReport) =>
    addEventListener(({ type, isConnected, isInternetReachable }) =>
      onReport(
        // Until a phone has checked its network, it reports the type "unknown" and no connection. Treat this as connected.
        type === "unknown"
          ? { type, isConnected: true, isInternetReachable: null }
          : { type, isConnected: isConnected ?? false, isInternetReachable },
      ),
    ),
};
