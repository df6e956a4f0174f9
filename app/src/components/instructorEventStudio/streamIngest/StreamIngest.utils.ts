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
  /** What stands in the way of the stream; nothing while it runs, or was never begun. */
  errorCode: ErrorCode | null;
  isLoading: boolean;
  /** Why the latest start has failed. */
  reason?: string;
  /** Whether a new start may bring a stream back that has stopped, or is already about to. */
  restart: "OFFERED" | "RUNNING" | null;
};

export type OnLoading = (state: StreamLoadingState) => void;

/** What goes wrong names the address of the stream, whose key lets anybody broadcast in the instructor's name. */
const redactKey = (text: string, streamUrl: string | null): string => {
  const key = streamUrl?.split("/").at(-1);
  return key ? text.replaceAll(key, "…") : text;
};

/** A copy for reports. */
export const redactStreamKey = (report: object, streamUrl: string | null): object => {
  const redactValue = (_: string, value: unknown) => {
    const text = value instanceof Error ? value.message : value;
    return typeof text === "string" ? redactKey(text, streamUrl) : text;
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

/** The camera's picture size with the number of pixels nearest to the wanted one. */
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

/** Makes the camera ready to publish. */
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
  // Without any the camera keeps its own.
  if (sizes.length) {
    await RtmpIngestModule.setVideoOutputResolution(...getResolution(sizes, settings.resolution), 2);
  }
};

type SetIsRunning = (isRunning: boolean) => void;

/** How many restarts are under way. One may replace another. */
let pendingRestarts = 0;

/** Counts starts and stops. A start that another one has replaced fails, too, and must not stop what came after it. */
let lastOperationId = 0;

/** Why the latest start has failed; nothing once there is a new one. */
let reason: string | undefined;

/** On Android the camera tells anew that it runs, once the next stream has begun. */
export const setStreamAsStopped = async (setIsCaptureSessionRunning?: SetIsRunning): Promise<void> => {
  lastOperationId += 1;
  await RtmpIngestModule.stopStream();
  if (!isIos) setIsCaptureSessionRunning?.(false);
};

export const cleanupStreamObject = async (): Promise<void> => {
  await setStreamAsStopped();
  await RtmpIngestModule.endStreamSession();
};

/** A stream comes back by itself after a phone call, but not once its instructor may be at home. In milliseconds. */
const MAX_ABSENCE_MS = 10 * 60_000;

/** When the instructor last pressed for the stream, or was filmed. By the clock: an iPhone's timers sleep with the app. */
let lastPresenceTime = 0;

/** Told of each press that leads on air: the way into the studio, "GO LIVE" and "Retry". */
export const recordPresence = (): void => {
  lastPresenceTime = Date.now();
};

export const isAbsentTooLong = (): boolean => Date.now() - lastPresenceTime > MAX_ABSENCE_MS;

/** Told while the camera runs. Whoever was away for long stays so until the next press. */
export const extendPresence = (): void => {
  if (!isAbsentTooLong()) recordPresence();
};

type StartStreamOptions = {
  /** Anything later is a restart. */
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
      reason = error instanceof Error ? redactKey(error.message, streamUrl) : undefined;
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

/** Null while the phone hasn't found out yet. */
export const isOnline = ({ isConnected, isInternetReachable }: NetworkReport): boolean | null =>
  isInternetReachable && isConnected;

/** A stream doesn't outlive its network, be it lost or left: from Wi-Fi to mobile data the phone is never offline. */
export const hasNetworkChanged = (report: NetworkReport, previousReport: NetworkReport): boolean =>
  report.type !== previousReport.type || isOnline(previousReport) === false;

type StreamCondition = {
  isBackgrounded: boolean;
  isConnectedToInternet: boolean | null;
  muxLiveStreamStatus: StreamIngestClass["muxLiveStreamStatus"] | undefined;
  /** As the camera last reported it. */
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
    // After a failed restart on Android it seems so, too: the camera hasn't told anew that it runs.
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
  /** By the server's clock, in Unix seconds. */
  idleRestartTime: number;
  isCaptureSessionRunning: boolean;
  muxLiveStreamStatusLastUpdated: number | null | undefined;
};

/** What has been overcome, or has to be, by a new start of the stream. */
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
