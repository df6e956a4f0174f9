import { type ApiVideoLiveStreamMethods, ApiVideoLiveStreamView } from "@api.video/react-native-livestream";
import { render } from "@testing-library/react-native";
import { useImperativeHandle } from "react";
import { RtmpIngestModule as ingest } from "./ingest";
import { PhonePreview } from "./PhonePreview";

jest.mock("../platform", () => ({ platform: "ios" }));
jest.mock("@api.video/react-native-livestream", () => ({ ApiVideoLiveStreamView: jest.fn() }));

const CLOSING_MS = { android: 3000, ios: 300 };

/**
 * A phone's view. An iPhone's ignores a stop while it connects, and a start while the former connection closes, whose end it
 * tells too early. Android refuses such a start.
 */
const openPreview = async (phone: "android" | "ios" = "ios") => {
  jest.useFakeTimers();
  let state: "CLOSED" | "CONNECTING" | "ON AIR" | "CLOSING" = "CLOSED";
  const view: ApiVideoLiveStreamMethods = {
    startStreaming: async () => {
      if (state === "CLOSED") state = "CONNECTING";
      else if (phone === "android") throw "Stream is already running";
      return true;
    },
    stopStreaming: () => {
      if (phone === "android" && state === "CONNECTING") state = "CLOSED";
      if (state !== "ON AIR") return;
      state = "CLOSING";
      if (phone === "ios") handlers.onDisconnect?.();
      setTimeout(() => {
        state = "CLOSED";
        if (phone === "android") handlers.onDisconnect?.();
      }, CLOSING_MS[phone]);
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
    /** The server takes the stream, if there is one. */
    connect: () => {
      if (state !== "CONNECTING") return;
      state = "ON AIR";
      handlers.onConnectionSuccess?.();
    },
    getState: () => state,
  };
};

test("an iPhone that still connects when the stream is stopped doesn't stay on air", async () => {
  const { connect, getState } = await openPreview();
  const started = ingest.startStream();
  await ingest.stopStream();
  await expect(started).rejects.toThrow("The stream was stopped");
  connect();
  expect(getState()).toBe("CLOSING");
});

test.each(["ios", "android"] as const)("%s: a stream can be started again at any time", async (phone) => {
  const { connect, getState, onDisconnect } = await openPreview(phone);
  const start = async () => {
    const started = ingest.startStream();
    await jest.advanceTimersByTimeAsync(CLOSING_MS[phone] + 1000);
    connect();
    expect(getState()).toBe("ON AIR");
    await started;
  };
  await start();
  await start();
  const unanswered = expect(ingest.startStream()).rejects.toThrow("The streaming server doesn't answer");
  await jest.advanceTimersByTimeAsync(15_000);
  await unanswered;
  await start();
  const lost: string[] = [];
  const subscription = ingest.eventEmitter.addListener("StreamingError", ({ message }) => lost.push(message));
  onDisconnect?.();
  subscription.remove();
  expect(lost).toEqual(["The server has closed the connection"]);
});
