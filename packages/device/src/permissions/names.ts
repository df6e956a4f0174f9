import type { Permission } from "./types";

/** Maps the platforms' own names of permissions to the names that this app uses. */
export const PERMISSIONS = {
  ANDROID: {
    ACCESS_FINE_LOCATION: "location",
    CAMERA: "camera",
    READ_CONTACTS: "contacts",
    READ_EXTERNAL_STORAGE: "photos",
    RECORD_AUDIO: "microphone",
    WRITE_EXTERNAL_STORAGE: "storage",
  },
  IOS: { CAMERA: "camera", LOCATION_WHEN_IN_USE: "location", MICROPHONE: "microphone" },
} as const satisfies Record<string, Record<string, Permission>>;
