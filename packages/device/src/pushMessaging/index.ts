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
 * After its first start an iPhone counts as registered at once, but hears from Apple only a moment later. Until then there is no
 * token for it.
 */
const waitForAppleToken = async (): Promise<void> => {
  for (let tries = 0; tries < MAX_APPLE_POLLS && !(await getAPNSToken(getMessaging())); tries += 1) {
    await new Promise((resolve) => setTimeout(resolve, APPLE_POLL_INTERVAL_MS));
  }
};

const getPushToken = async (): Promise<string> => {
  const messaging = getMessaging();
  // Apple has to know an iPhone first; on Android this does nothing.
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
      // An iPhone keeps it as the one that has started the app: after a restart in a new time zone it would open again.
      void getInitialNotification(getMessaging());
    });
  },
};
