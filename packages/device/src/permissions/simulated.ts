import { platform } from "../platform";
import { getSimulatedPhone } from "../simulator";
import { askPerson } from "../simulator/askPerson";
import type { Phone } from "../simulator/phone";
import type { Permission, PermissionStatus, PermissionsService } from "./types";

/** What the simulated phone lets the app do at present. */
export const getSimulatedStatus = (phone: Phone, permission: Permission): PermissionStatus => {
  const answer = phone.answers.permissions[permission] ?? "granted";
  return answer === "ask" ? "denied" : answer;
};

const wishes: Record<Permission, string> = {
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
    return getSimulatedStatus(phone, permission);
  },
  request: async (permission) => {
    const phone = await getSimulatedPhone("Permissions");
    phone.record("permissions", "request", permission);
    if (phone.answers.permissions[permission] === "ask") {
      phone.answers.permissions[permission] = await askPerson<PermissionStatus>(
        { title: `Allow Quorvale to ${wishes[permission]}?` },
        { "Don't allow": platform === "ios" ? "blocked" : "denied", Allow: "granted" },
      );
    }
    return getSimulatedStatus(phone, permission);
  },
};
