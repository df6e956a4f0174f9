export type Permission =
  | "calendar"
  | "camera"
  | "contacts"
  | "location"
  | "microphone"
  | "notifications"
  | "photos"
  | "storage"
  | "tracking";

/**
 * Status of a permission. The app can still request a "denied" permission. A "blocked" one can only be
 * allowed by the user, in the phone's settings.
 */
export type PermissionStatus = "granted" | "denied" | "blocked" | "unavailable";

export type PermissionsService = {
  check: (permission: Permission) => Promise<PermissionStatus>;
  /** Shows the phone's permission prompt, if that is still possible, and returns the resulting status. */
  request: (permission: Permission) => Promise<PermissionStatus>;
};

/**
 * How the user of the simulated phone responds to permission prompts. "ask" shows the prompt and waits until
 * a button is pressed.
 */
export type PermissionChoices = Partial<Record<Permission, PermissionStatus | "ask">>;
