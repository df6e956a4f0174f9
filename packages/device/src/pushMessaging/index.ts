import {
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  type RemoteMessage,
  registerDeviceForRemoteMessages,
} from "@react-native-firebase/messaging";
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

export const pushMessaging: PushMessagingService = {
  getToken: async () => {
    const messaging = getMessaging();
    // Apple has to know an iPhone first; on Android this does nothing.
    await registerDeviceForRemoteMessages(messaging);
    return getToken(messaging);
  },
  getLaunchNotification: async () => {
    if (!hasPushService()) return null;
    const message = await getInitialNotification(getMessaging());
    return message && toNotification(message);
  },
  onNotificationOpened: (onOpened) => {
    if (!hasPushService()) return () => undefined;
    return onNotificationOpenedApp(getMessaging(), (message) => onOpened(toNotification(message)));
  },
};
