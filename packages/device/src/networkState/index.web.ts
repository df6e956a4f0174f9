import { startUpSettings } from "../settings/startUpSettings";
import type { NetworkReport, NetworkStateService } from "./types";

export type { ConnectionType, NetworkReport } from "./types";

/**
 * Returns the current network state. Browsers don't reveal the type of the connection. The simulated phone
 * always uses Wi-Fi.
 */
const getNetworkReport = (): NetworkReport => {
  if (!navigator.onLine) return { type: "none", isConnected: false, isInternetReachable: false };
  return {
    type: startUpSettings.isPhoneSimulated ? "wifi" : "unknown",
    isConnected: true,
    isInternetReachable: true,
  };
};

/** Not all browsers have a `connection`, and its type lacks `saveData`. */
const { connection } = navigator as Navigator & { connection?: { saveData?: boolean } };

export const networkState: NetworkStateService = {
  isSavingData: () => connection?.saveData ?? false,
  listen: (onReport) => {
    const reportCurrentState = () => onReport(getNetworkReport());
    window.addEventListener("online", reportCurrentState);
    window.addEventListener("offline", reportCurrentState);
    reportCurrentState();
    return () => {
      window.removeEventListener("online", reportCurrentState);
      window.removeEventListener("offline", reportCurrentState);
    };
  },
};
