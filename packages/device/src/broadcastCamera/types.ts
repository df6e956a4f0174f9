import type { StyleProp, ViewStyle } from "react-native";
import type { eventTypes, infoCodes, options, streamingStates, values } from "./constants";

export type StreamInfo = { CustomStreamURLString?: string | null };

type StreamSettings = {
  /** 0 is the back camera, 1 the front one. */
  CameraDirection: number;
  FrameRate: number;
  VideoBitrate?: number;
  VideoFrameResolution?: number;
  VideoFrameResolutionInverted: boolean;
  VideoOrientation: number;
};

export type IngestEvents = {
  StreamingError: { errors: string[]; message: string };
  /** Positions in the list `infoCodes`: a single number on Android, an array on an iPhone. */
  StreamingInfo: { codes: number | number[] };
  StreamingStateChanged: { state: number };
  StreamingTime: { seconds: number };
  StreamingWarning: Record<string, unknown>;
};

export type IngestEventType = keyof IngestEvents;

/**
 * Service that streams the phone's camera to an RTMP URL. The camera only runs while `SAStreamPreview` is
 * mounted and the app is in the foreground.
 */
export type RtmpIngest = {
  configureStreamInfo: (info: StreamInfo) => Promise<void>;
  configureStreamSettings: (settings: StreamSettings) => Promise<void>;
  initializeStreamSession: (session: { ADAPTIVE_BITRATE: boolean }) => Promise<void>;
  /** Resolves once the preview shows the camera. */
  prepareToStream: () => Promise<void>;
  /** Resolves with a list of sizes such as "1280x720". */
  getSupportedPictureSizes: () => Promise<string[]>;
  setVideoOutputResolution: (width: number, height: number, quality: number) => Promise<void>;
  /** Resolves once the server accepts the stream, and rejects if it doesn't. */
  startStream: () => Promise<void>;
  stopStream: () => Promise<void>;
  endStreamSession: () => Promise<void>;

  /** Sets the URL for the next start. A running stream isn't affected. */
  updateStreamInfo: (info: StreamInfo) => Promise<void>;
  updateCameraDirection: (direction: number) => Promise<void>;
  /** Has no effect: the picture always turns with the screen. */
  updateVideoOrientation: (orientation: number) => Promise<void>;
  updateFrameRate: (frameRate: number) => Promise<void>;
  updateVideoBitrate: (bitrate: number) => Promise<void>;
  /** Makes the bitrate depend on the picture's size and, on an iPhone, on the speed of the network. */
  activateAdaptiveBitrate: () => Promise<void>;
  deactivateAdaptiveBitrate: () => Promise<void>;

  eventEmitter: {
    addListener: <Type extends IngestEventType>(
      type: Type,
      handler: (event: IngestEvents[Type]) => void,
    ) => { remove: () => void };
  };
  eventTypes: typeof eventTypes;
  infoCodes: typeof infoCodes;
  options: typeof options;
  streamingStates: typeof streamingStates;
  values: typeof values;
};

export type StreamPreviewProps = { style?: StyleProp<ViewStyle> };
