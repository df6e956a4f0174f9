import { getApps } from "@react-native-firebase/app";
import {
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  type RemoteMessage,
} from "@react-native-firebase/messaging";
import type { PushMessagingService, PushNotification } from "./types";

export type { PushMessagingService, PushNotification } from "./types";

const toNotification = (message: RemoteMessage): PushNotification => {
  const data: PushNotification["data"] = {};
  for (const [name, value] of Object.entries(message.data ?? {})) {
    if (typeof value === "string") data[name] = value;
  }
  return { data };
};

export const pushMessaging: PushMessagingService = {
  getToken: async () => getToken(getMessaging()),
  getLaunchNotification: async () => {
    const message = await getInitialNotification(getMessaging());
    return message && toNotification(message);
  },
  onNotificationOpened: (onOpened) => {
    // A build without the service's own file has no such service, and asking for it throws.
    if (getApps().length === 0) return () => undefined;
    return onNotificationOpenedApp(getMessaging(), (message) => onOpened(toNotification(message)));
  },
};
