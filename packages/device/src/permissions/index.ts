import {
  AuthorizationStatus,
  getMessaging,
  hasPermission,
  requestPermission,
} from "@react-native-firebase/messaging";
import { getCalendarPermissions, requestCalendarPermissions } from "expo-calendar";
import { Camera } from "expo-camera";
import * as Contacts from "expo-contacts";
import { getForegroundPermissionsAsync } from "expo-location";
import * as Tracking from "expo-tracking-transparency";
// biome-ignore lint/correctness/useReactNativePlatformComponents: every use is behind a check of the platform.
import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from "react-native";
import { hasPushService } from "../pushMessaging/hasPushService";
import { queuePermissionRequests } from "./queuePermissionRequests";
import { requestLocationPermission } from "./requestLocationPermission";
import type { Permission, PermissionStatus } from "./types";

export { PERMISSIONS } from "./names";
export type { Permission, PermissionStatus } from "./types";

type PermissionFunctions = Record<"check" | "request", () => Promise<PermissionStatus>>;

type PermissionResponse = { granted: boolean; canAskAgain: boolean };

const toStatus = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus => {
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
};

const createExpoPermission = (
  check: () => Promise<PermissionResponse>,
  request: () => Promise<PermissionResponse>,
): PermissionFunctions => ({
  check: async () => toStatus(await check()),
  request: async () => toStatus(await request()),
});

/** The tracking permission in builds without Facebook, which never request it. */
const unavailable: PermissionFunctions = {
  check: async () => "unavailable",
  request: async () => "unavailable",
};

const androidResults = {
  granted: "granted",
  denied: "denied",
  never_ask_again: "blocked",
} satisfies Record<string, PermissionStatus>;

/**
 * Creates a permission for Android's shared storage. Only Android versions up to `lastVersion` (an API level)
 * require it. On all other phones, it counts as granted.
 */
const createStoragePermission = (permission: AndroidPermission, lastVersion: number): PermissionFunctions => {
  const isRequired = Platform.OS === "android" && Platform.Version <= lastVersion;
  return {
    check: async () => (!isRequired || (await PermissionsAndroid.check(permission)) ? "granted" : "denied"),
    request: async () =>
      isRequired ? androidResults[await PermissionsAndroid.request(permission)] : "granted",
  };
};

const ANDROID_13 = 33;

/**
 * Whether Android asks the user before the app may show notifications. Older versions allow them unless the
 * user turns them off in the settings.
 */
const hasNotificationPrompt = Platform.OS === "android" && Platform.Version >= ANDROID_13;

const checkNotificationPermission = async (): Promise<PermissionStatus> => {
  if (!hasPushService()) return "unavailable";
  const status = await hasPermission(getMessaging());
  if (status === AuthorizationStatus.NOT_DETERMINED) return "denied";
  if (status !== AuthorizationStatus.DENIED) return "granted";
  // Newer versions of Android only reveal that a permission is blocked when the app requests it. Until then,
  // it counts as "denied".
  return hasNotificationPrompt ? "denied" : "blocked";
};

const requestNotificationPermission = async (): Promise<PermissionStatus> => {
  if (!hasPushService()) return "unavailable";
  if (hasNotificationPrompt) {
    return androidResults[
      await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS)
    ];
  }
  if (Platform.OS === "ios") await requestPermission(getMessaging());
  return checkNotificationPermission();
};

const permissionFunctions: Record<Permission, PermissionFunctions> = {
  calendar: createExpoPermission(getCalendarPermissions, requestCalendarPermissions),
  camera: createExpoPermission(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync),
  contacts: createExpoPermission(Contacts.getPermissionsAsync, Contacts.requestPermissionsAsync),
  location: createExpoPermission(getForegroundPermissionsAsync, requestLocationPermission),
  microphone: createExpoPermission(
    Camera.getMicrophonePermissionsAsync,
    Camera.requestMicrophonePermissionsAsync,
  ),
  notifications: { check: checkNotificationPermission, request: requestNotificationPermission },
  // Only Android needs this permission. An iPhone's photo picker asks for permission by itself.
  photos: createStoragePermission(PermissionsAndroid.PERMISSIONS.READ_EXTERNAL_STORAGE, 32),
  storage: createStoragePermission(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, 29),
  // Android always grants the tracking permission, without a prompt.
  tracking: Tracking.isAvailable()
    ? createExpoPermission(Tracking.getTrackingPermissionsAsync, Tracking.requestTrackingPermissionsAsync)
    : unavailable,
};

export const permissions = queuePermissionRequests({
  check: (permission) => permissionFunctions[permission].check(),
  request: (permission) => permissionFunctions[permission].request(),
});
