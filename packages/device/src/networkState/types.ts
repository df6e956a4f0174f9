export type ConnectionType =
  "bluetooth" | "cellular" | "ethernet" | "none" | "other" | "unknown" | "vpn" | "wifi" | "wimax";

export type NetworkReport = {
  type: ConnectionType;
  isConnected: boolean;
  /** Null until the phone has checked the connection. */
  isInternetReachable: boolean | null;
};

export type NetworkStateService = {
  /** Whether the browser asks to load as little data as possible. Always false on phones. */
  isSavingData: () => boolean;
  /**
   * Reports the current state soon after the call, and then every change until the returned function is
   * called.
   */
  listen: (onReport: (report: NetworkReport) => void) => () => void;
};
