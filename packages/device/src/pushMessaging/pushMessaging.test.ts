import { pushMessaging } from "./index.ts";

type Message = { data: Record<string, string> };

const mockPhone = {
  hasAppleToken: false,
  initialMessage: null as Message | null,
  open: (_: Message): void => {},
};

jest.mock("../platform", () => ({ platform: "ios" }));
jest.mock("./hasPushService", () => ({ hasPushService: () => true }));
/**
 * Behaves like an iPhone. There is no push token until Apple has responded, although the iPhone is already
 * registered. An opened notification is reported, and also stored as the one that started the app.
 */
jest.mock("@react-native-firebase/messaging", () => ({
  getAPNSToken: async () => (mockPhone.hasAppleToken ? "apple" : null),
  getInitialNotification: async () => {
    const { initialMessage } = mockPhone;
    mockPhone.initialMessage = null;
    return initialMessage;
  },
  getMessaging: () => ({}),
  getToken: async () => {
    if (!mockPhone.hasAppleToken) throw new Error("No APNS token specified before fetching FCM Token");
    return "token";
  },
  onNotificationOpenedApp: (_: object, onOpened: (message: Message) => void) => {
    mockPhone.open = (message) => {
      mockPhone.initialMessage = message;
      onOpened(message);
    };
  },
  registerDeviceForRemoteMessages: async () => undefined,
}));

test("returns an iPhone's push token even if Apple responds late", async () => {
  const token = pushMessaging.getToken();
  setTimeout(() => {
    mockPhone.hasAppleToken = true;
  }, 50);
  expect(await token).toBe("token");
});

test("a notification that was opened while the app was running isn't reported again at the next start", async () => {
  const onOpened = jest.fn();
  pushMessaging.onNotificationOpened(onOpened);
  mockPhone.open({ data: { type: "class_started" } });
  expect(onOpened).toHaveBeenCalledWith({ data: { type: "class_started" } });
  expect(await pushMessaging.getLaunchNotification()).toBeNull();
});
