export type Permission = "camera" | "contacts" | "location" | "microphone" | "notifications" | "photos";

/** "denied" may still be asked for; "blocked" only opens in the phone's settings. */
export type PermissionStatus = "granted" | "denied" | "blocked" | "unavailable";

export type PermissionAnswers = Partial<Record<Permission, PermissionStatus>>;
