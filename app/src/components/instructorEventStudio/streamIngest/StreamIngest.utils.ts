import { type NetworkReport, RtmpIngestModule } from "@quorvale/device";
import { analytics } from "@quorvale/native-components/src/utilities/analytics";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import type { StreamIngestClass } from "./StreamIngest.fragments";

const { options, values } = RtmpIngestModule;

export const LOADING_STATES_ENUM = {
  backgrounded: "BACKGROUNDED",
  disconnect: "DISCONNECT",
  muxIdle: "MUX_IDLE",
  reconnecting: "RECONNECTING",
  starting: "STARTING",
  stopping: "STOPPING",
  unknown: "UNKNOWN",
} as const;

type ErrorCode = (typeof LOADING_STATES_ENUM)[keyof typeof LOADING_STATES_ENUM];

export type StreamLoadingState = {
  /**
   * The reason why no stream is running. Null while the stream runs, and before the first attempt to start
   * it.
   */
  errorCode: ErrorCode | null;
  isLoading: boolean;
  /** The error message, if the latest attempt to start the stream has failed. */
  reason?: string;
  /** "OFFERED" if the instructor can restart the stopped stream, "RUNNING" while it restarts. */
  restart: "OFFERED" | "RUNNING" | null;
};

export type OnLoading = (state: StreamLoadingState) => void;

/**
 * Removes the stream key from an error message. Anyone who knows this key could broadcast in the instructor's
 * name.
 */
const redactKeyInText = (text: string, streamUrl: string | null): string => {
  const key = streamUrl?.split("/").at(-1);
  return key ? text.replaceAll(key, "…") : text;
};

/** Returns a copy of an analytics report, without the stream key. */
export const redactStreamKey = (report: object, streamUrl: string | null): object => {
  const redactValue = (_: string, value: unknown) => {
    const text = value instanceof Error ? value.message : value;
    return typeof text === "string" ? redactKeyInText(text, streamUrl) : text;
  };
  return JSON.parse(JSON.stringify(report, redactValue));
};

export type CaptureSettings = {
  adaptiveBitrate: boolean;
  bitrate: number | undefined;
  cameraDirection: number;
  frameRate: number;
  invertResolution: boolean;
  orientation: number;
  resolution: number;
};

/** Returns the camera's picture size that is closest to the given number of pixels. */
export const getResolution = (sizes: readonly string[], pixels: number): [width: number, height: number] => {
  const getDistance = ([width, height]: [number, number]) => Math.abs(width * height - pixels);
  const parseSize = (size: string): [number, number] => {
    const [width, height] = size.split("x").map(Number);
    return [width ?? 0, height ?? 0];
  };
  return sizes
    .map(parseSize)
    .reduce((nearest, size) => (getDistance(size) < getDistance(nearest) ? size : nearest));
};

export const warnIfBitrateIgnored = ({ adaptiveBitrate, bitrate }: Partial<CaptureSettings>): void => {
  if (!adaptiveBitrate || bitrate == null) return;
  console.warn(
    "Both bitrate and adaptiveBitrate were passed into StreamIngest. The bitrate will be ignored and adaptive bitrate will be used",
  );
};

/** Prepares the camera for the broadcast. */
export const initializeStreamObject = async (
  { adaptiveBitrate, bitrate, cameraDirection, frameRate, ...settings }: CaptureSettings,
  streamUrl: string | null,
): Promise<void> => {
  const settingKeys = options.STREAM_SETTINGS_OPTION;
  warnIfBitrateIgnored({ adaptiveBitrate, bitrate });
  await RtmpIngestModule.configureStreamInfo({
    [options.STREAM_INFO_OPTION.CustomStreamURLString]: streamUrl,
  });
  await RtmpIngestModule.configureStreamSettings({
    [settingKeys.CameraDirection]: cameraDirection,
    [settingKeys.FrameRate]: frameRate,
    [settingKeys.VideoFrameResolutionInverted]: settings.invertResolution,
    [settingKeys.VideoOrientation]: settings.orientation,
    ...(isIos && { [settingKeys.VideoFrameResolution]: settings.resolution }),
    ...(!adaptiveBitrate && { [settingKeys.VideoBitrate]: bitrate }),
  });
  await RtmpIngestModule.initializeStreamSession({ ADAPTIVE_BITRATE: adaptiveBitrate });
  await RtmpIngestModule.prepareToStream();
  if (isIos) return;
  const sizes = await RtmpIngestModule.getSupportedPictureSizes();
  // If the camera doesn't list its sizes, it keeps the current one.
  if (sizes.length) {
    await RtmpIngestModule.setVideoOutputResolution(...getResolution(sizes, settings.resolution), 2);
  }
};

type SetIsRunning = (isRunning: boolean) => void;

/**
 * The number of restarts in progress. A new restart doesn't wait for earlier ones, so there can be several.
 */
let pendingRestarts = 0;

/**
 * The id of the latest attempt to start or stop the stream. The errors of earlier attempts are ignored,
 * because they would stop the new stream.
 */
let lastOperationId = 0;

/**
 * The error message, if the latest start of the stream has failed. Undefined again once the next start
 * begins.
 */
let reason: string | undefined;

/** Stops the stream. On Android, this also marks the camera as not running until the next stream starts. */
export const setStreamAsStopped = async (setIsCaptureSessionRunning?: SetIsRunning): Promise<void> => {
  lastOperationId += 1;
  await RtmpIngestModule.stopStream();
  if (!isIos) setIsCaptureSessionRunning?.(false);
};

/** The id of the studio that opened last. */
let lastStudioId = 0;

/** Registers a studio when it opens. Returns its id for `cleanupStreamObject`. */
export const registerStudio = (): number => {
  lastStudioId += 1;
  return lastStudioId;
};

/**
 * Stops the stream and ends the session when a studio closes. Does nothing if a newer studio has opened,
 * because all studios share the session.
 */
export const cleanupStreamObject = async (studioId: number): Promise<void> => {
  if (studioId === lastStudioId) await setStreamAsStopped();
  // A newer studio may have opened while the stream stopped.
  if (studioId === lastStudioId) await RtmpIngestModule.endStreamSession();
};

/**
 * The stream restarts by itself if the instructor returns within this time, for example after a phone call.
 * After a longer absence, they may not expect to be filmed.
 */
const MAX_ABSENCE_MS = 10 * 60_000;

/**
 * The time at which the instructor was last filmed, or last pressed a button to broadcast. The app compares
 * clock times, because an iPhone pauses timers in the background.
 */
let lastPresenceTime = 0;

/**
 * Records that the instructor wants to broadcast now. Called when they open the broadcast screen, or press
 * "GO LIVE" or "Retry".
 */
export const recordInstructorPresence = (): void => {
  lastPresenceTime = Date.now();
};

export const isInstructorAwayTooLong = (): boolean => Date.now() - lastPresenceTime > MAX_ABSENCE_MS;

/**
 * Records that the instructor is still being filmed. This does nothing after a long absence, because the
 * instructor has to press a button first.
 */
export const extendInstructorPresence = (): void => {
  if (!isInstructorAwayTooLong()) recordInstructorPresence();
};

type StartStreamOptions = {
  /** True for the first start of the stream, false for a restart. */
  isInitialSetup: boolean;
  onLoading: OnLoading | undefined;
  setIsCaptureSessionRunning?: SetIsRunning;
  setLastRestartAttempt?: (milliseconds: number) => void;
  streamUrl: string | null;
};

export const generateStartStream =
  ({
    isInitialSetup,
    onLoading,
    setIsCaptureSessionRunning,
    setLastRestartAttempt,
    streamUrl,
  }: StartStreamOptions) =>
  async (): Promise<void> => {
    const { reconnecting, starting, unknown } = LOADING_STATES_ENUM;
    if (!isInitialSetup) await setStreamAsStopped(setIsCaptureSessionRunning);
    lastOperationId += 1;
    const operationId = lastOperationId;
    reason = undefined;
    const restart = isInitialSetup ? 0 : 1;
    pendingRestarts += restart;
    onLoading?.(
      isInitialSetup
        ? { errorCode: starting, isLoading: true, restart: null }
        : { errorCode: reconnecting, isLoading: true, restart: "RUNNING" },
    );
    try {
      await RtmpIngestModule.startStream();
      setLastRestartAttempt?.(Date.now());
      analytics.track("stream_ingest_start_stream", { isInitialSetup });
    } catch (error) {
      if (operationId !== lastOperationId) return;
      reason = error instanceof Error ? redactKeyInText(error.message, streamUrl) : undefined;
      if (!isInitialSetup) await setStreamAsStopped(setIsCaptureSessionRunning);
      onLoading?.({ errorCode: unknown, isLoading: true, reason, restart: "OFFERED" });
      analytics.track(
        "stream_ingest_start_stream_error",
        redactStreamKey({ error, isInitialSetup }, streamUrl),
      );
    } finally {
      pendingRestarts -= restart;
    }
  };

/** Returns whether the phone is online, or null if it hasn't checked its connection yet. */
export const isOnline = ({ isConnected, isInternetReachable }: NetworkReport): boolean | null =>
  isInternetReachable && isConnected;

/**
 * Returns whether a running stream has lost its connection. This also happens if the phone changes from Wi-Fi
 * to mobile data, although the phone never reports that it is offline.
 */
export const hasNetworkChanged = (report: NetworkReport, previousReport: NetworkReport): boolean =>
  report.type !== previousReport.type || isOnline(previousReport) === false;

type StreamCondition = {
  isBackgrounded: boolean;
  isConnectedToInternet: boolean | null;
  muxLiveStreamStatus: StreamIngestClass["muxLiveStreamStatus"] | undefined;
  /** The state that the camera last reported. */
  streamIngestState: string | null;
};

export const getLoadingState = ({
  isBackgrounded,
  isConnectedToInternet,
  muxLiveStreamStatus,
  streamIngestState,
}: StreamCondition): StreamLoadingState => {
  const { backgrounded, disconnect, muxIdle, starting, stopping, unknown } = LOADING_STATES_ENUM;
  const getErrorCode = () => {
    if (isConnectedToInternet === false) return disconnect;
    if (muxLiveStreamStatus === "IDLE") return muxIdle;
    if (streamIngestState === "STARTING") return starting;
    if (streamIngestState === "STOPPING") return stopping;
    if (streamIngestState !== "STOPPED") return null;
    // On Android, `isBackgrounded` is also true after a failed restart. In that case, there is a `reason`.
    return isBackgrounded && !reason ? backgrounded : unknown;
  };
  const errorCode = getErrorCode();
  const restart = streamIngestState === "STOPPED" ? (pendingRestarts ? "RUNNING" : "OFFERED") : null;
  return { errorCode, isLoading: errorCode !== null, reason, restart };
};

export const RESET_REASONS = {
  backgrounded: "The app was backgrounded and has become active again",
  disconnected: "The app lost internet connection and has regained it",
  idle: "Mux is not receiving the stream anymore attempting to force a restart",
} as const;

type ResetInputs = StreamCondition & {
  hasAttemptedRestartPostDisconnect: boolean;
  /**
   * The `muxLiveStreamStatusLastUpdated` of the last status to which the app has reacted. Only a newer status
   * restarts the stream. In Unix seconds, by the server's clock.
   */
  idleRestartTime: number;
  isCaptureSessionRunning: boolean;
  muxLiveStreamStatusLastUpdated: number | null | undefined;
};

/**
 * Returns the problem that a restart of the stream can fix now, or null. A lost connection only counts once
 * the phone is online again.
 */
export const findStreamIssue = ({
  hasAttemptedRestartPostDisconnect,
  idleRestartTime,
  isBackgrounded,
  isCaptureSessionRunning,
  isConnectedToInternet,
  muxLiveStreamStatus,
  muxLiveStreamStatusLastUpdated,
  streamIngestState,
}: ResetInputs): keyof typeof RESET_REASONS | null => {
  if (isBackgrounded && isCaptureSessionRunning) return "backgrounded";
  const isStopped = streamIngestState === "STOPPED";
  if (isStopped && !hasAttemptedRestartPostDisconnect && isConnectedToInternet) return "disconnected";
  const isNewStatus = (muxLiveStreamStatusLastUpdated ?? 0) > idleRestartTime;
  return muxLiveStreamStatus === "IDLE" && !isBackgrounded && isNewStatus ? "idle" : null;
};

export const defaultSettings = {
  cameraDirection: values.CAMERA_DIRECTION_ARGUMENT.Back as number,
  frameRate: values.FRAME_RATE_ARGUMENT.Rate30fps as number,
  orientation: values.VIDEO_ORIENTATION_ARGUMENT.Autorotate as number,
  resolution: values.VIDEO_FRAME_RESOLUTIONS_ARGUMENT.Standard720p as number,
};
