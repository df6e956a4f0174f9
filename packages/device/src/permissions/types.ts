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

/** "denied" may still be asked for; "blocked" only opens in the phone's settings. */
export type PermissionStatus = "granted" | "denied" | "blocked" | "unavailable";

export type PermissionsService = {
  check: (permission: Permission) => Promise<PermissionStatus>;
  /** Shows the phone's question where it may still be asked, and tells what came of it. */
  request: (permission: Permission) => Promise<PermissionStatus>;
};

/** "ask" shows the question and leaves the answer to whoever presses its buttons. */
export type PermissionChoices = Partial<Record<Permission, PermissionStatus | "ask">>;
