import { subscribeToForeground } from "@quorvale/hooks";
import { type LocationPermissionResponse, requestForegroundPermissionsAsync } from "expo-location";
import { platform } from "../platform";

/**
 * An iPhone that is locked during this question takes it away, and the library never answers: all later questions would wait
 * for it. So whoever comes back is asked anew. On Android everybody comes back from the question itself.
 */
export const requestLocationPermission = (): Promise<LocationPermissionResponse> =>
  new Promise((resolve, reject) => {
    const request = (): Promise<void> =>
      requestForegroundPermissionsAsync().then(resolve, reject).finally(unsubscribe);
    const unsubscribe = platform === "ios" ? subscribeToForeground(request) : () => {};
    void request();
  });
