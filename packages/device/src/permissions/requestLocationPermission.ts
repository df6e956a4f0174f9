import { subscribeToForeground } from "@quorvale/hooks";
import { type LocationPermissionResponse, requestForegroundPermissionsAsync } from "expo-location";
import { platform } from "../platform";

/**
 * Requests the permission to read the location. If an iPhone is locked during the prompt, the prompt
 * disappears and the library never responds. So the prompt is shown again when the app returns to the
 * foreground. Don't do this on Android, where the app returns to the foreground after every prompt.
 */
export const requestLocationPermission = (): Promise<LocationPermissionResponse> =>
  new Promise((resolve, reject) => {
    const request = (): Promise<void> =>
      requestForegroundPermissionsAsync().then(resolve, reject).finally(unsubscribe);
    const unsubscribe = platform === "ios" ? subscribeToForeground(request) : () => {};
    void request();
  });
