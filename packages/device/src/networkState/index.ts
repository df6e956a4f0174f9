import { addEventListener } from "@react-native-community/netinfo";
import type { NetworkStateService } from "./types";

export type { ConnectionType, NetworkReport } from "./types";

export const networkState: NetworkStateService = {
  listen: (onReport) =>
    addEventListener(({ type, isConnected, isInternetReachable }) =>
      onReport(
        // Before it has looked, a phone says so, and that it isn't connected.
        type === "unknown"
          ? { type, isConnected: true, isInternetReachable: null }
          : { type, isConnected: isConnected ?? false, isInternetReachable },
      ),
    ),
};
