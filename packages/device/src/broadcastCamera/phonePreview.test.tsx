import { type ApiVideoLiveStreamMethods, ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { act, render, screen } from "@testing-library/react-native";
import { useImperativeHandle } from "react";
import { AppState, Dimensions, Text } from "react-native";
import * as platforms from "../platform";
import { RtmpIngestModule as ingest } from "./ingest";
import { PhonePreview } from "./PhonePreview";

jest.mock("@api.video/react-native-livestream", () => ({ ApiVideoLiveStreamView: jest.fn() }));

const resizeWindow = (width: number, height: number) => {
  const size = { fontScale: 1, height, scale: 1, width };
  Dimensions.set({ screen: size, window: size });
};

beforeEach(() => {
  jest.useFakeTimers();
  resizeWindow(844, 390);
});

/** Milliseconds between a stop and the native view's `onDisconnect` event. */
const END_MS = { android: 3000, ios: 0 };

/**
 * Renders the preview with a fake native view that behaves like a phone's:
 * - A start takes effect a moment later. If a stop comes before that moment, the stop has no effect.
 * - The view reports the end of a stream before the stream has fully closed. Until it has closed, an iPhone
 *   ignores a new start, and Android rejects it.
 * - An iPhone also ignores a stop while it is connecting.
 */
const renderPreview = async (phone: "android" | "ios") => {
  let state: "CLOSED" | "CONNECTING" | "ON AIR" | "CLOSING" = "CLOSED";
  const view: ApiVideoLiveStreamMethods = {
    startStreaming: async () => {
      if (state === "CLOSED") setTimeout(() => (state = "CONNECTING"), 1);
      else if (phone === "android") throw "Stream is already running";
      return true;
    },
    stopStreaming: () => {
      if (phone === "android" && state === "CONNECTING") state = "CLOSED";
      if (state !== "ON AIR") return;
      state = "CLOSING";
      setTimeout(() => {
        handlers.onDisconnect?.();
        setTimeout(() => (state = "CLOSED"), 300);
      }, END_MS[phone]);
    },
    setZoomRatio: () => {},
  };
  jest.mocked(ApiVideoLiveStreamView).mockImplementation(({ ref }) => {
    useImperativeHandle(ref, () => view);
    return null;
  });
  await ingest.configureStreamInfo({ CustomStreamURLString: "rtmp://ingest.test/app/key" });
  await render(<PhonePreview />);
  const [handlers = {}] = jest.mocked(ApiVideoLiveStreamView).mock.lastCall ?? [];
  return {
    ...handlers,
    /** Makes the server accept the stream if the view is connecting. */
    connect: () => {
      if (state !== "CONNECTING") return;
      state = "ON AIR";
      handlers.onConnectionSuccess?.();
    },
    getState: () => state,
  };
};

test.each(["ios", "android"] as const)(
  "%s: a stream that is stopped before it connects doesn't stay live",
  async (phone) => {
    const { connect, getState } = await renderPreview(phone);
    const started = ingest.startStream();
    await jest.advanceTimersToNextTimerAsync();
    await ingest.stopStream();
    await expect(started).rejects.toThrow("The stream was stopped");
    await jest.advanceTimersToNextTimerAsync();
    connect();
    expect(getState()).toBe("CLOSING");
  },
);

test.each(["ios", "android"] as const)("%s: a stream can be restarted at any time", async (phone) => {
  const { connect, getState, onDisconnect } = await renderPreview(phone);
  const start = async () => {
    const started = ingest.startStream();
    await jest.advanceTimersByTimeAsync(END_MS[phone] + 1100);
    connect();
    expect(getState()).toBe("ON AIR");
    await started;
  };
  await start();
  await start();
  const timedOut = expect(ingest.startStream()).rejects.toThrow("The streaming server isn’t responding");
  await jest.advanceTimersByTimeAsync(15_000);
  await timedOut;
  await start();
  const errors: string[] = [];
  const subscription = ingest.eventEmitter.addListener("StreamingError", ({ message }) =>
    errors.push(message),
  );
  onDisconnect?.();
  subscription.remove();
  expect(errors).toEqual(["The server closed the connection"]);
});

test("ios: after a phone call, a stream waits for the microphone, unless it is stopped", async () => {
  jest.replaceProperty(platforms, "platform", "ios");
  const { connect, getState } = await renderPreview("ios");
  for (const [, changeAppState] of jest.mocked(AppState.addEventListener).mock.calls)
    changeAppState("active");
  const stopped = expect(ingest.startStream()).rejects.toThrow("The stream was stopped");
  await jest.advanceTimersByTimeAsync(1900);
  await ingest.stopStream();
  await stopped;
  await jest.advanceTimersByTimeAsync(2000);
  expect(getState()).toBe("CLOSED");
  const started = ingest.startStream();
  await jest.advanceTimersByTimeAsync(100);
  connect();
  await started;
});

test.each([
  ["turns to landscape", 844, 0],
  ["hasn't turned for 2 seconds", 390, 2000],
])("the camera mounts once a portrait window %s, and then stays mounted", async (_, width, wait) => {
  jest.mocked(ApiVideoLiveStreamView).mockImplementation(() => <Text>Camera</Text>);
  resizeWindow(390, 844);
  await render(<PhonePreview />);
  expect(screen.queryByText("Camera")).toBeNull();
  await act(() => resizeWindow(width, 1234 - width));
  await act(() => jest.advanceTimersByTime(wait));
  expect(screen.getByText("Camera")).toBeTruthy();
  await act(() => resizeWindow(390, 844));
  expect(screen.getByText("Camera")).toBeTruthy();
});
