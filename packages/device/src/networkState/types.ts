export type ConnectionType =
  "bluetooth" | "cellular" | "ethernet" | "none" | "other" | "unknown" | "vpn" | "wifi" | "wimax";

export type NetworkReport = {
  type: ConnectionType;
  isConnected: boolean;
  /** Null while the phone hasn't found out yet. */
  isInternetReachable: boolean | null;
};

export type NetworkStateService = {
  /** Reports the present state soon, and every later change until the returned function is called. */
  listen: (onReport: (report: NetworkReport) => void) => () => void;
};
