import { getSimulatedPhone } from "../simulator";
import { startOnPhone } from "../simulator/startOnPhone";
import type { PushMessagingService } from "./types";

export type { PushNotification } from "./types";

const getPhone = async (call: string) => {
  const phone = await getSimulatedPhone("Push messaging");
  phone.record("pushMessaging", call);
  return phone;
};

export const pushMessaging: PushMessagingService = {
  getToken: async () => {
    const phone = await getPhone("getToken");
    if (phone.answers.pushToken !== null) return phone.answers.pushToken;
    return new Promise((resolve) => {
      const stop = phone.follow("pushToken", (token) => {
        if (token === null) return;
        stop();
        resolve(token);
      });
    });
  },
  renewToken: async () => {
    const { answers } = await getPhone("renewToken");
    if (answers.pushToken !== null) answers.pushToken += " renewed";
    return pushMessaging.getToken();
  },
  getLaunchNotification: async () => {
    const phone = await getPhone("getLaunchNotification");
    const notification = phone.answers.launchNotification;
    phone.answers.launchNotification = null;
    return notification;
  },
  onNotificationOpened: (onOpened) =>
    startOnPhone(getPhone("onNotificationOpened"), (phone) =>
      phone.follow("openedNotification", (notification) => notification && onOpened(notification)),
    ),
};
