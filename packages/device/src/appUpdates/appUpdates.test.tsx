import { render, waitFor } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { pressDialogButton } from "../dialogs/index.jest";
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

/** The downloaded update that the app uses from its next start on. */
let pendingUpdate: object | null = null;

/** Mock of the update library's native code. The test uses the library's real JavaScript code. */
const nativeModule = {
  clearPendingRestart: jest.fn(),
  codePushInstallModeImmediate: 0,
  codePushInstallModeOnNextRestart: 1,
  codePushUpdateStatePending: 1,
  downloadUpdate: async (update: object) => update,
  getConfiguration: async () => ({ appVersion: "4.19.1", serverUrl: "https://updates.test/" }),
  getNewStatusReport: async () => null,
  getUpdateMetadata: async (state: number) =>
    state === 1 ? pendingUpdate : { appVersion: "4.19.1", packageHash: "1" },
  installUpdate: jest.fn(async (..._: unknown[]) => undefined),
  isFailedUpdate: async () => false,
  isFirstRun: async () => true,
  notifyApplicationReady: jest.fn(async () => undefined),
  restartApp: jest.fn(),
};

// The library reads both values when it is first imported, so set them before that.
NativeModules.CodePush = nativeModule;
settings.CODE_PUSH_KEY_ANDROID = "key";

// Silence the library, which logs each of its steps.
jest.spyOn(console, "log").mockImplementation();

test("only the first render confirms an update, even after a push message, and the next update waits for a restart", async () => {
  const { keepUpdatePendingInBackground }: typeof import("./backgroundStart") = require("./backgroundStart");
  const {
    codePushInstallModeOnNextRestart: onNextRestart,
    installUpdate,
    notifyApplicationReady,
  } = nativeModule;
  const first = [expect.objectContaining({ packageHash: "1" }), onNextRestart, 0];
  keepUpdatePendingInBackground();
  await handleMessage?.();
  expect(installUpdate.mock.calls).toEqual([first]);
  expect(notifyApplicationReady).not.toHaveBeenCalled();

  const update = { is_available: true, is_mandatory: true, package_hash: "2" };
  const response = { update_info: { ...update, download_url: "https://updates.test/2" } };
  globalThis.fetch = async () => new Response(JSON.stringify(response));
  const { AppUpdates }: typeof import(".") = require("./index.ts");
  await render(<AppUpdates />);
  await waitFor(() => expect(nativeModule.clearPendingRestart).toHaveBeenCalledTimes(2));
  expect(notifyApplicationReady).toHaveBeenCalled();
  await handleMessage?.();
  const next = [expect.objectContaining({ packageHash: "2" }), onNextRestart, 0];
  expect(installUpdate.mock.calls).toEqual([first, next]);
  expect(nativeModule.restartApp).not.toHaveBeenCalled();
});

test("offers an update that is already downloaded, and restarts the app only after a press on Install", async () => {
  const { appUpdates }: typeof import(".") = require("./index.ts");
  pendingUpdate = { packageHash: "3" };
  expect(await appUpdates.checkForUpdate()).toMatchObject({ hash: "3" });
  const ignored = appUpdates.install();
  await waitFor(() => pressDialogButton("Ignore"));
  await ignored;
  expect(nativeModule.restartApp).not.toHaveBeenCalled();
  const installed = appUpdates.install();
  await waitFor(() => pressDialogButton("Install"));
  await installed;
  expect(nativeModule.restartApp).toHaveBeenCalledTimes(1);
});
