import { getSimulatedPhone } from "../simulator";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import type { PushMessagingService } from "./types";

export type { PushNotification } from "./types";

const recordAndGetPhone = async (call: string) => {
  const phone = await getSimulatedPhone("Push messaging");
  phone.record("pushMessaging", call);
  return phone;
};

export const pushMessaging: PushMessagingService = {
  getToken: async () => {
    const phone = await recordAndGetPhone("getToken");
    if (phone.state.pushToken !== null) return phone.state.pushToken;
    return new Promise((resolve) => {
      const unsubscribe = phone.subscribe("pushToken", (token) => {
        if (token === null) return;
        unsubscribe();
        resolve(token);
      });
    });
  },
  renewToken: async () => {
    const { state } = await recordAndGetPhone("renewToken");
    if (state.pushToken !== null) state.pushToken += " renewed";
    return pushMessaging.getToken();
  },
  getLaunchNotification: async () => {
    const phone = await recordAndGetPhone("getLaunchNotification");
    const notification = phone.state.launchNotification;
    phone.state.launchNotification = null;
    return notification;
  },
  onNotificationOpened: (onOpened) =>
    subscribeWhenLoaded(recordAndGetPhone("onNotificationOpened"), (phone) =>
      phone.subscribe("openedNotification", (notification) => notification && onOpened(notification)),
    ),
};
