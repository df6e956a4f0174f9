import {
  deleteToken,
  getAPNSToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  type RemoteMessage,
  registerDeviceForRemoteMessages,
} from "@react-native-firebase/messaging";
import { platform } from "../platform";
import { hasPushService } from "./hasPushService";
import type { PushMessagingService, PushNotification } from "./types";

export type { PushNotification } from "./types";

const toNotification = (message: RemoteMessage): PushNotification => {
  const data: PushNotification["data"] = {};
  for (const [name, value] of Object.entries(message.data ?? {})) {
    if (typeof value === "string") data[name] = value;
  }
  return { data };
};

const APPLE_POLL_INTERVAL_MS = 200;
const MAX_APPLE_POLLS = 50;

/**
 * Waits until an iPhone has received its token from Apple. The push service needs this token to create its
 * own. Don't rely on the registration: the iPhone may report it a moment before the token arrives.
 */
const waitForAppleToken = async (): Promise<void> => {
  for (let tries = 0; tries < MAX_APPLE_POLLS && !(await getAPNSToken(getMessaging())); tries += 1) {
    await new Promise((resolve) => setTimeout(resolve, APPLE_POLL_INTERVAL_MS));
  }
};

const getPushToken = async (): Promise<string> => {
  const messaging = getMessaging();
  // An iPhone has to register with Apple first. On Android, this does nothing.
  await registerDeviceForRemoteMessages(messaging);
  if (platform === "ios") await waitForAppleToken();
  return getToken(messaging);
};

export const pushMessaging: PushMessagingService = {
  getToken: getPushToken,
  renewToken: async () => {
    await deleteToken(getMessaging());
    return getPushToken();
  },
  getLaunchNotification: async () => {
    if (!hasPushService()) return null;
    const message = await getInitialNotification(getMessaging());
    return message && toNotification(message);
  },
  onNotificationOpened: (onOpened) => {
    if (!hasPushService()) return () => undefined;
    return onNotificationOpenedApp(getMessaging(), (message) => {
      onOpened(toNotification(message));
      // Remove the notification from the iPhone's storage by reading it. Otherwise, the notification would
      // open again when the app restarts itself, for example because of a new time zone.
      void getInitialNotification(getMessaging());
    });
  },
};
