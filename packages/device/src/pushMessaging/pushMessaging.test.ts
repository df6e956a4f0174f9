import { pushMessaging } from "./index.ts";

const mockPhone = { isKnownToApple: false };

jest.mock("../platform", () => ({ platform: "ios" }));
jest.mock("./hasPushService", () => ({ hasPushService: () => true }));
/** As an iPhone's later starts are: registered at once, and without a token until Apple has answered. */
jest.mock("@react-native-firebase/messaging", () => ({
  getAPNSToken: async () => (mockPhone.isKnownToApple ? "apple" : null),
  getMessaging: () => ({}),
  getToken: async () => {
    if (!mockPhone.isKnownToApple) throw new Error("No APNS token specified before fetching FCM Token");
    return "token";
  },
  registerDeviceForRemoteMessages: async () => undefined,
}));

test("an iPhone has its push token also when Apple answers late", async () => {
  const token = pushMessaging.getToken();
  setTimeout(() => {
    mockPhone.isKnownToApple = true;
  }, 50);
  expect(await token).toBe("token");
});
