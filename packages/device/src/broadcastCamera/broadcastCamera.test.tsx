import { act, render, screen } from "@testing-library/react-native";
import { phone } from "../simulator/phone";
import { RtmpIngestModule as ingest, SAStreamPreview } from ".";
import { captureSession, type Publisher } from "./ingest";

const { eventEmitter, infoCodes, streamingStates } = ingest;

const events: unknown[] = [];
eventEmitter.addListener("StreamingStateChanged", ({ state }) => events.push(streamingStates[state]));
eventEmitter.addListener("StreamingInfo", ({ codes }) => events.push(infoCodes[Number(codes)]));
eventEmitter.addListener("StreamingError", ({ message }) => events.push(message));
const takeEvents = () => events.splice(0);

const CAMERA_ON = "CAPTURE_SESSION_DID_START_RUNNING";
const CAMERA_OFF = "CAPTURE_SESSION_DID_STOP_RUNNING";
const UNREACHABLE = "The streaming server can't be reached";

test("a stream stops without its server or its preview, and its key is never recorded", async () => {
  await ingest.configureStreamInfo({ CustomStreamURLString: "rtmp://ingest.test:5222/app/secret" });
  const prepared = ingest.prepareToStream();
  const { unmount } = await render(<SAStreamPreview />);
  await screen.findByLabelText("Picture of the back camera");
  await prepared;
  await ingest.startStream();
  expect(takeEvents()).toEqual([CAMERA_ON, "STARTING", "RUNNING", CAMERA_ON]);
  expect(phone.calls).toMatchObject([
    { name: "startStream", input: { server: "rtmp://ingest.test:5222/app" } },
  ]);
  expect(JSON.stringify(phone.calls)).not.toContain("secret");

  await act(async () => phone.change({ isStreamingServerReachable: false }));
  expect(takeEvents()).toEqual(["STOPPED", UNREACHABLE]);
  await expect(ingest.startStream()).rejects.toThrow(UNREACHABLE);
  expect(takeEvents()).toEqual(["STARTING", "STOPPED"]);

  phone.change({ isStreamingServerReachable: true });
  await ingest.startStream();
  takeEvents();
  await unmount();
  expect(takeEvents()).toEqual(["STOPPING", "STOPPED", CAMERA_OFF]);
  await expect(ingest.startStream()).rejects.toThrow("The camera is not running");
});

test("a new start isn't affected when an earlier, pending one fails", async () => {
  const settleStarts: ((error?: Error) => void)[] = [];
  const publisher: Publisher = {
    start: () =>
      new Promise((resolve, reject) => settleStarts.push((error) => (error ? reject(error) : resolve()))),
    stop: () => undefined,
  };
  captureSession.begin(publisher);
  await ingest.configureStreamInfo({ CustomStreamURLString: "rtmp://ingest.test/app/key" });
  const first = ingest.startStream();
  const second = ingest.startStream();
  takeEvents();
  settleStarts[0]?.(new Error("too late"));
  await expect(first).rejects.toThrow("too late");
  settleStarts[1]?.();
  await second;
  expect(takeEvents()).toEqual(["RUNNING", CAMERA_ON]);
  captureSession.end(publisher);
});
