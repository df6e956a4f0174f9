import { subscribeToForeground } from "@quorvale/hooks";
import { type LocationPermissionResponse, requestForegroundPermissionsAsync } from "expo-location";
import { platform } from "../platform";

/**
 * Requests the permission to read the location. If an iPhone is locked while the prompt is open, the prompt disappears and the
 * library never responds, which would block all later prompts. So the prompt is shown again when the app returns to the
 * foreground. This isn't done on Android, where the app also returns to the foreground after an ordinary prompt.
 */
export const requestLocationPermission = (): Promise<LocationPermissionResponse> =>
  new Promise((resolve, reject) => {
    const request = (): Promise<void> =>
      requestForegroundPermissionsAsync().then(resolve, reject).finally(unsubscribe);
    const unsubscribe = platform === "ios" ? subscribeToForeground(request) : () => {};
    void request();
  });
