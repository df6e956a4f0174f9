import { render, waitFor } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { settings } from "../settings";

type MessageHandler = () => Promise<unknown>;
let handleMessage: MessageHandler | undefined;

jest.mock("../pushMessaging/hasPushService", () => ({ hasPushService: () => true }));
jest.mock("@react-native-firebase/messaging", () => ({
  getMessaging: () => ({}),
  setBackgroundMessageHandler: (_: object, handler: MessageHandler) => {
    handleMessage = handler;
  },
}));

/** The native half of the library, whose other half runs as it is. */
const native = {
  clearPendingRestart: jest.fn(),
  codePushInstallModeImmediate: 0,
  codePushInstallModeOnNextRestart: 1,
  downloadUpdate: async (update: object) => update,
  getConfiguration: async () => ({ appVersion: "4.19.1", serverUrl: "https://updates.test/" }),
  getNewStatusReport: async () => null,
  getUpdateMetadata: async () => null,
  installUpdate: jest.fn(async () => undefined),
  isFailedUpdate: async () => false,
  notifyApplicationReady: jest.fn(async () => undefined),
  restartApp: jest.fn(),
};

// Both are read when the library is first needed.
NativeModules.CodePush = native;
settings.CODE_PUSH_KEY_ANDROID = "key";

// It tells of each step.
jest.spyOn(console, "log").mockImplementation();

test("a push message that starts the app without a screen confirms its update", async () => {
  const { confirmUpdatesWithoutScreen }: typeof import("./withoutScreen") = require("./withoutScreen");
  confirmUpdatesWithoutScreen();
  expect(native.notifyApplicationReady).not.toHaveBeenCalled();
  await handleMessage?.();
  expect(native.notifyApplicationReady).toHaveBeenCalled();
});

test("an update that is marked mandatory waits for the next start as well", async () => {
  const update = { is_available: true, is_mandatory: true, package_hash: "2" };
  const answer = { update_info: { ...update, download_url: "https://updates.test/2" } };
  globalThis.fetch = async () => new Response(JSON.stringify(answer));
  const { AppUpdates }: typeof import(".") = require("./index.ts");
  await render(<AppUpdates />);
  await waitFor(() => expect(native.installUpdate).toHaveBeenCalled());
  await waitFor(() => expect(native.clearPendingRestart).toHaveBeenCalled());
  expect(native.restartApp).not.toHaveBeenCalled();
});
