import { location } from "../location";
import { startUpSettings } from "../settings/startUpSettings";
import { queuePermissionRequests } from "./queuePermissionRequests";
import { simulatedPermissions } from "./simulated";
import type { PermissionStatus, PermissionsService } from "./types";

export { PERMISSIONS } from "./names";
export type { Permission, PermissionStatus } from "./types";

const browserStatuses: Record<PermissionState, PermissionStatus> = {
  granted: "granted",
  prompt: "denied",
  denied: "blocked",
};

/** Of all that the app asks for, a browser keeps only the location for itself. */
const browserPermissions: PermissionsService = {
  check: async (permission) => {
    if (permission !== "location") return "unavailable";
    const { state } = await navigator.permissions.query({ name: "geolocation" });
    return browserStatuses[state];
  },
  request: async (permission) => {
    // A browser asks when the location is first wanted; either answer changes the status.
    if (permission === "location") await location.getPosition().catch(() => null);
    return browserPermissions.check(permission);
  },
};

export const permissions = queuePermissionRequests(
  startUpSettings.isPhoneSimulated ? simulatedPermissions : browserPermissions,
);
