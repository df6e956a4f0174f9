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

/**
 * The permissions service in a browser. It only supports the location, because the web site needs no other
 * permission.
 */
const browserPermissions: PermissionsService = {
  check: async (permission) => {
    if (permission !== "location") return "unavailable";
    const { state } = await navigator.permissions.query({ name: "geolocation" });
    return browserStatuses[state];
  },
  request: async (permission) => {
    // Read the position, which makes the browser show its prompt. Ignore errors, because `check` then returns
    // the new status anyway.
    if (permission === "location") await location.getPosition().catch(() => null);
    return browserPermissions.check(permission);
  },
};

export const permissions = queuePermissionRequests(
  startUpSettings.isPhoneSimulated ? simulatedPermissions : browserPermissions,
);
