/*
 * Simulates the permission prompts of a phone. Both methods load the simulated phone, record the
 * call and derive their result from its stored permissions; a request first shows a dialog if the
 * stored choice is "ask", and saves the answer there.
 */
import { platform } from "../platform";
import { getSimulatedPhone } from "../simulator";
import type { Phone } from "../simulator/phone";
import { promptUser } from "../simulator/promptUser";
import type { Permission, PermissionStatus, PermissionsService } from "./types";

/** Returns the current status of a permission on the simulated phone. */
export const getSimulatedPermissionStatus = (phone: Phone, permission: Permission): PermissionStatus => {
  // A permission without an entry counts as granted, so only permissions set to something else can
  // prompt or fail. "ask" is reported as "denied", which means that a request can still show a
  // prompt.
  const choice = phone.state.permissions[permission] ?? "granted";
  return choice === "ask" ? "denied" : choice;
};

const permissionTexts: Record<Permission, string> = {
  calendar: "access your calendar",
  camera: "take pictures and record video",
  contacts: "access your contacts",
  location: "access this device's location",
  microphone: "record audio",
  notifications: "send you notifications",
  photos: "access your photos",
  storage: "store files on your device",
  tracking: "track your activity across other companies' apps and websites",
};

export const simulatedPermissions: PermissionsService = {
  check: async (permission) => {
    const phone = await getSimulatedPhone("Permissions");
    phone.record("permissions", "check", permission);
    return getSimulatedPermissionStatus(phone, permission);
  },
  request: async (permission) => {
    const phone = await getSimulatedPhone("Permissions");
    phone.record("permissions", "request", permission);
    // A stored "denied" or "blocked" is returned without a dialog, so after one answer, later
    // requests repeat it.
    if (phone.state.permissions[permission] === "ask") {
      phone.state.permissions[permission] = await promptUser<PermissionStatus>(
        { title: `Allow Quorvale to ${permissionTexts[permission]}?` },
        { "Don't allow": platform === "ios" ? "blocked" : "denied", Allow: "granted" },
      );
    }
    return getSimulatedPermissionStatus(phone, permission);
  },
};
