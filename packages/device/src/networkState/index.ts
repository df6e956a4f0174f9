import { addEventListener } from "@react-native-community/netinfo";
import type { NetworkStateService } from "./types";

export type { ConnectionType, NetworkReport } from "./types";

export const networkState: NetworkStateService = {
  listen: (onReport) =>
    addEventListener(({ type, isConnected, isInternetReachable }) =>
      onReport({ type, isConnected: isConnected ?? false, isInternetReachable }),
    ),
};
