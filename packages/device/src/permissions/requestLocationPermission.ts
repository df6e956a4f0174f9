import { subscribeToForeground } from "@quorvale/hooks";
import { type LocationPermissionResponse, requestForegroundPermissionsAsync } from "expo-location";
import { platform } from "../platform";

/**
 * Requests the permission to read the location. If an iPhone is locked while the prompt is open, the prompt disappears and the
 * library never responds, which would block all later prompts. So the prompt is shown again when the app returns to the
 * foreground. Android is left out, because there, the app returns to the foreground after every prompt.
 */
export const requestLocationPermission = (): Promise<LocationPermissionResponse> =>
  new Promise((resolve, reject) => {
    const request = (): Promise<void> =>
      requestForegroundPermissionsAsync().then(resolve, reject).finally(unsubscribe);
    const unsubscribe = platform === "ios" ? subscribeToForeground(request) : () => {};
    void request();
  });
