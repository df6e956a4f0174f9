import { getSimulatedPhone } from "../simulator";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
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
    if (phone.state.pushToken !== null) return phone.state.pushToken;
    return new Promise((resolve) => {
      const stop = phone.follow("pushToken", (token) => {
        if (token === null) return;
        stop();
        resolve(token);
      });
    });
  },
  renewToken: async () => {
    const { state } = await getPhone("renewToken");
    if (state.pushToken !== null) state.pushToken += " renewed";
    return pushMessaging.getToken();
  },
  getLaunchNotification: async () => {
    const phone = await getPhone("getLaunchNotification");
    const notification = phone.state.launchNotification;
    phone.state.launchNotification = null;
    return notification;
  },
  onNotificationOpened: (onOpened) =>
    subscribeWhenLoaded(getPhone("onNotificationOpened"), (phone) =>
      phone.follow("openedNotification", (notification) => notification && onOpened(notification)),
    ),
};
