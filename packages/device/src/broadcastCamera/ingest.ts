import { platform } from "../platform";
import { eventTypes, infoCodes, options, streamingStates, values } from "./constants";
import type { IngestEvents, IngestEventType, RtmpIngest, StreamInfo } from "./types";

/**
 * Object that sends the camera's video to the streaming server. The camera preview provides it while the
 * camera is running.
 */
export type Publisher = {
  /** Resolves once the server accepts the stream. */
  start: (server: string, streamKey: string) => Promise<void>;
  stop: () => void;
};

export type CaptureSettings = {
  camera: "back" | "front";
  frameRate: number;
  size: { width: number; height: number };
  /** By default, the bitrate depends on the picture's size. */
  bitrate?: number;
};

type Handlers = { [Type in IngestEventType]: Set<(event: IngestEvents[Type]) => void> };

const pictureSizes = [
  { width: 1920, height: 1080 },
  { width: 1280, height: 720 },
  { width: 854, height: 480 },
  { width: 640, height: 360 },
];

const findSizeByPixelCount = (pixels: number | undefined) =>
  pictureSizes.find(({ width, height }) => width * height === pixels);

const handlers: Handlers = {
  StreamingError: new Set(),
  StreamingInfo: new Set(),
  StreamingStateChanged: new Set(),
  StreamingTime: new Set(),
  StreamingWarning: new Set(),
};

const emit = <Type extends IngestEventType>(type: Type, event: IngestEvents[Type]) => {
  for (const handler of [...handlers[type]]) handler(event);
};

const emitInfoCode = (name: (typeof infoCodes)[number]) => {
  const code = infoCodes.indexOf(name);
  emit("StreamingInfo", { codes: platform === "ios" ? [code] : code });
};

type StreamingState = (typeof streamingStates)[number];

let state: StreamingState = "STOPPED";

const changeState = (next: StreamingState) => {
  if (state === next) return;
  state = next;
  emit("StreamingStateChanged", { state: streamingStates.indexOf(next) });
};

let publisher: Publisher | null = null;
let onPublisherReady: (() => void) | null = null;
let isPrepared = false;
let streamUrl = "";

let settings: CaptureSettings = { camera: "back", frameRate: 30, size: { width: 1280, height: 720 } };
const settingsListeners = new Set<() => void>();

const changeSettings = async (changes: Partial<CaptureSettings>) => {
  settings = { ...settings, ...changes };
  for (const listener of [...settingsListeners]) listener();
};

const getCameraFacing = (direction: number) =>
  direction === values.CAMERA_DIRECTION_ARGUMENT.Front ? "front" : "back";

const setStreamUrl = async ({ CustomStreamURLString }: StreamInfo) => {
  streamUrl = CustomStreamURLString ?? "";
};

/**
 * Id of the latest start or stop. A start compares its own id with this one when it finishes. If they differ,
 * there was a newer start or stop, so the older start must not change the state.
 */
let lastOperationId = 0;

const stop = () => {
  if (state === "STOPPED") return;
  lastOperationId += 1;
  changeState("STOPPING");
  publisher?.stop();
  changeState("STOPPED");
};

export const RtmpIngestModule: RtmpIngest = {
  configureStreamInfo: setStreamUrl,
  configureStreamSettings: ({ CameraDirection, FrameRate, VideoBitrate, VideoFrameResolution }) =>
    changeSettings({
      bitrate: VideoBitrate,
      camera: getCameraFacing(CameraDirection),
      frameRate: FrameRate,
      size: findSizeByPixelCount(VideoFrameResolution) ?? settings.size,
    }),
  initializeStreamSession: async () => undefined,
  prepareToStream: async () => {
    if (!publisher) {
      await new Promise<void>((resolve) => {
        onPublisherReady = resolve;
      });
    }
    isPrepared = true;
    emitInfoCode("CAPTURE_SESSION_DID_START_RUNNING");
  },
  getSupportedPictureSizes: async () => pictureSizes.map(({ width, height }) => `${width}x${height}`),
  setVideoOutputResolution: (width, height) => changeSettings({ size: { width, height } }),
  startStream: async () => {
    if (!publisher) throw new Error("The camera is not running");
    const keyIndex = streamUrl.lastIndexOf("/") + 1;
    if (!keyIndex) throw new Error("There is no URL to stream to");
    stop();
    lastOperationId += 1;
    const operationId = lastOperationId;
    changeState("STARTING");
    try {
      await publisher.start(streamUrl.slice(0, keyIndex - 1), streamUrl.slice(keyIndex));
    } catch (error) {
      if (operationId === lastOperationId) changeState("STOPPED");
      throw error;
    }
    if (operationId !== lastOperationId) throw new Error("The stream was stopped while it started");
    changeState("RUNNING");
    emitInfoCode("CAPTURE_SESSION_DID_START_RUNNING");
  },
  stopStream: async () => stop(),
  endStreamSession: async () => {
    stop();
    isPrepared = false;
    onPublisherReady = null;
    streamUrl = "";
  },

  updateStreamInfo: setStreamUrl,
  updateCameraDirection: (direction) => changeSettings({ camera: getCameraFacing(direction) }),
  updateVideoOrientation: async () => undefined,
  updateFrameRate: (frameRate) => changeSettings({ frameRate }),
  updateVideoBitrate: (bitrate) => changeSettings({ bitrate }),
  activateAdaptiveBitrate: () => changeSettings({ bitrate: undefined }),
  deactivateAdaptiveBitrate: async () => undefined,

  eventEmitter: {
    addListener: (type, handler) => {
      handlers[type].add(handler);
      return { remove: () => handlers[type].delete(handler) };
    },
  },
  eventTypes,
  infoCodes,
  options,
  streamingStates,
  values,
};

/**
 * Functions that the camera preview calls. The preview reads the capture settings, and reports when its
 * camera starts or stops, or when the stream fails.
 */
export const captureSession = {
  getSettings: () => settings,
  subscribeToSettings: (listener: () => void) => {
    settingsListeners.add(listener);
    return () => {
      settingsListeners.delete(listener);
    };
  },
  /**
   * Called when the camera starts, because the preview has mounted or the app is back in the foreground. If
   * another preview's camera is still running, this ends its stream and replaces it.
   */
  begin(newPublisher: Publisher) {
    stop();
    publisher = newPublisher;
    onPublisherReady?.();
    onPublisherReady = null;
    if (isPrepared) emitInfoCode("CAPTURE_SESSION_DID_START_RUNNING");
  },
  /**
   * Called when the camera stops. This ends the stream as well. Does nothing if another preview's camera has
   * replaced this one.
   */
  end(stoppedPublisher: Publisher) {
    if (stoppedPublisher !== publisher) return;
    stop();
    publisher = null;
    if (isPrepared) emitInfoCode("CAPTURE_SESSION_DID_STOP_RUNNING");
  },
  /** Called when a stream fails, for example because the connection to the server is lost. */
  handleStreamError(message: string) {
    if (state !== "RUNNING") return;
    changeState("STOPPED");
    emit("StreamingError", { errors: [message], message });
  },
};
