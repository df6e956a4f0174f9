import {
  crashReports,
  type IngestEvents,
  type NetworkReport,
  networkState,
  RtmpIngestModule,
  SAStreamPreview,
} from "@quorvale/device";
import { ErrorBoundary } from "@quorvale/native-components/src/components/errorBoundary";
import { analytics } from "@quorvale/native-components/src/utilities/analytics";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { StreamIngestClass } from "./StreamIngest.fragments";
import {
  type CaptureSettings,
  cleanupStreamObject,
  defaultSettings,
  extendInstructorPresence,
  findStreamIssue,
  generateStartStream,
  getLoadingState,
  hasNetworkChanged,
  initializeStreamObject,
  isInstructorAwayTooLong,
  isOnline,
  type OnLoading,
  RESET_REASONS,
  recordInstructorPresence,
  redactStreamKey,
  registerStudio,
  setStreamAsStopped,
  warnIfBitrateIgnored,
} from "./StreamIngest.utils";

const { eventEmitter, eventTypes, infoCodes, streamingStates } = RtmpIngestModule;

type PreviewError = { error: unknown; info: unknown };

type StreamIngestProps = Partial<CaptureSettings> &
  Partial<StreamIngestClass> & {
    onError?: (event: IngestEvents["StreamingError"]) => void;
    onInfo?: (event: IngestEvents["StreamingInfo"]) => void;
    onLoading?: OnLoading;
    /** Called once the camera is ready to publish. */
    onPrepared?: () => void;
    onPreviewError?: (previewError: PreviewError) => void;
    onProgress?: (event: IngestEvents["StreamingTime"]) => void;
    onStateChange?: (event: { codes: number[]; state: string }) => void;
    onWarning?: (event: IngestEvents["StreamingWarning"]) => void;
    previewStyle?: StyleProp<ViewStyle>;
    shouldRenderPreview?: boolean;
    /** Whether the camera should publish its stream. */
    streamActive: boolean;
    streamUrl: string | null;
  };

export const StreamIngestDataLayer = ({
  adaptiveBitrate = true,
  bitrate,
  cameraDirection = defaultSettings.cameraDirection,
  frameRate = defaultSettings.frameRate,
  invertResolution = false,
  isLiveNow,
  liveStreamEndTime,
  muxLiveStreamStatus,
  muxLiveStreamStatusLastUpdated,
  onError,
  onInfo,
  onLoading,
  onPrepared,
  onPreviewError,
  onProgress,
  onStateChange,
  onWarning,
  orientation = defaultSettings.orientation,
  previewStyle,
  resolution = defaultSettings.resolution,
  shouldRenderPreview = true,
  streamActive,
  streamUrl,
}: StreamIngestProps) => {
  const [isInitialized, setIsInitialized] = useState(false);
  const [isCaptureSessionRunning, setIsCaptureSessionRunning] = useState(false);
  const [streamIngestState, setStreamIngestState] = useState<string | null>(null);
  const [isConnectedToInternet, setIsConnectedToInternet] = useState<boolean | null>(false);
  const [isBackgrounded, setIsBackgrounded] = useState(false);
  /**
   * The `muxLiveStreamStatusLastUpdated` of the last status to which the app has reacted. An idle stream only
   * restarts after a newer status.
   *
   * Don't compare this time with the phone's clock, which may be wrong. An idle stream would then restart
   * again and again, or never.
   */
  const idleRestartTime = useRef(0);
  const [lastRestartAttempt, setLastRestartAttempt] = useState<number>();
  /**
   * Whether the stream has started since the network last changed. It restarts by itself only once per
   * change.
   */
  const [hasAttemptedRestartPostDisconnect, setHasAttemptedRestartPostDisconnect] = useState(true);

  const hasEnded = !isLiveNow && liveStreamEndTime != null;
  const streamCondition = { isBackgrounded, isConnectedToInternet, muxLiveStreamStatus };
  const settings = {
    adaptiveBitrate,
    bitrate,
    cameraDirection,
    frameRate,
    invertResolution,
    orientation,
    resolution,
  };
  /**
   * Starts the stream. Returns false if the instructor was away for too long. In that case, a "Retry" button
   * appears instead.
   */
  const tryStartStream = (isInitialSetup: boolean): boolean => {
    if (isInstructorAwayTooLong()) {
      setStreamIngestState("STOPPED");
      return false;
    }
    void generateStartStream({
      isInitialSetup,
      onLoading,
      setIsCaptureSessionRunning,
      setLastRestartAttempt,
      streamUrl,
    })();
    return true;
  };

  useEffect(() => {
    let previousReport: NetworkReport | undefined;
    return networkState.listen((report) => {
      setIsConnectedToInternet(isOnline(report));
      if (previousReport && hasNetworkChanged(report, previousReport))
        setHasAttemptedRestartPostDisconnect(false);
      previousReport = report;
    });
  }, []);

  const prepareCamera = useEffectEvent(async () => {
    try {
      await initializeStreamObject(settings, streamUrl);
    } catch (cause) {
      return crashReports.report(new Error("The camera couldn't be prepared for a broadcast", { cause }));
    }
    setIsInitialized(true);
    onPrepared?.();
  });
  useEffect(() => {
    const studioId = registerStudio();
    recordInstructorPresence();
    void prepareCamera();
    return () => void cleanupStreamObject(studioId);
  }, []);

  const handleError = useEffectEvent((event: IngestEvents["StreamingError"]) => {
    onError?.(event);
    setStreamIngestState("STOPPED");
  });
  const handleInfo = useEffectEvent((event: IngestEvents["StreamingInfo"]) => {
    onInfo?.(event);
    const [code = -1] = [event.codes].flat();
    if (infoCodes[code] === "CAPTURE_SESSION_DID_START_RUNNING") setIsCaptureSessionRunning(true);
    if (infoCodes[code] === "CAPTURE_SESSION_DID_STOP_RUNNING") setIsCaptureSessionRunning(false);
  });
  const handleStateChange = useEffectEvent(({ state: code }: IngestEvents["StreamingStateChanged"]) => {
    const state = streamingStates[code] ?? "";
    onStateChange?.({ codes: [code], state });
    setStreamIngestState(state);
    if (state === "STARTING") setHasAttemptedRestartPostDisconnect(true);
  });
  const handleTime = useEffectEvent((event: IngestEvents["StreamingTime"]) => onProgress?.(event));
  const handleWarning = useEffectEvent((event: IngestEvents["StreamingWarning"]) => onWarning?.(event));
  useEffect(() => {
    const subscriptions = [
      eventEmitter.addListener(eventTypes.StreamingError, (event) => handleError(event)),
      eventEmitter.addListener(eventTypes.StreamingInfo, (event) => handleInfo(event)),
      eventEmitter.addListener(eventTypes.StreamingStateChanged, (event) => handleStateChange(event)),
      eventEmitter.addListener(eventTypes.StreamingTime, (event) => handleTime(event)),
      eventEmitter.addListener(eventTypes.StreamingWarning, (event) => handleWarning(event)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  useEffect(() => {
    if (!isIos || !isInitialized) return;
    warnIfBitrateIgnored({ adaptiveBitrate, bitrate });
    void (adaptiveBitrate
      ? RtmpIngestModule.activateAdaptiveBitrate()
      : RtmpIngestModule.deactivateAdaptiveBitrate());
  }, [adaptiveBitrate, bitrate, isInitialized]);
  useEffect(() => {
    if (streamUrl) void RtmpIngestModule.updateStreamInfo({ CustomStreamURLString: streamUrl });
  }, [streamUrl]);

  const handleStreamActive = useEffectEvent(() => {
    if (!isInitialized || !streamUrl) return;
    if (streamActive) {
      idleRestartTime.current = muxLiveStreamStatusLastUpdated ?? 0;
      return void tryStartStream(true);
    }
    void setStreamAsStopped(setIsCaptureSessionRunning);
    analytics.track("stream_ingest_end_stream");
  });
  useEffect(() => handleStreamActive(), [isInitialized, streamActive]);

  useEffect(() => {
    if (bitrate == null) return;
    if (isIos && adaptiveBitrate) warnIfBitrateIgnored({ adaptiveBitrate, bitrate });
    else void RtmpIngestModule.updateVideoBitrate(bitrate);
  }, [adaptiveBitrate, bitrate]);
  useEffect(() => void RtmpIngestModule.updateCameraDirection(cameraDirection), [cameraDirection]);
  useEffect(() => void RtmpIngestModule.updateVideoOrientation(orientation), [orientation]);
  useEffect(() => {
    if (isIos) void RtmpIngestModule.updateFrameRate(frameRate);
  }, [frameRate]);

  const reportLoading = useEffectEvent(() => {
    if (!onLoading) return;
    const onLoadingValue = getLoadingState({ ...streamCondition, streamIngestState });
    onLoading(onLoadingValue);
    analytics.track("stream_ingest_handle_on_loading", { onLoadingValue, streamIngestState });
  });
  useEffect(
    () => reportLoading(),
    [isBackgrounded, isConnectedToInternet, lastRestartAttempt, muxLiveStreamStatus, streamIngestState],
  );

  useEffect(() => {
    if (!isCaptureSessionRunning) return;
    // Record regularly that the instructor is present. Some phones only report that the app was in the
    // background when the user returns, which would be too late.
    const timer = setInterval(extendInstructorPresence, 10_000);
    return () => {
      clearInterval(timer);
      extendInstructorPresence();
    };
  }, [isCaptureSessionRunning]);

  useEffect(() => {
    if (streamIngestState !== "STOPPED" || isCaptureSessionRunning) return;
    setIsBackgrounded(true);
    analytics.track("stream_ingest_set_backgrounded");
  }, [isCaptureSessionRunning, streamIngestState]);

  const detectStreamIssuesAndReset = useEffectEvent(() => {
    if (!isInitialized || hasEnded || (!isIos && !isCaptureSessionRunning)) return;
    const inputs = {
      ...streamCondition,
      hasAttemptedRestartPostDisconnect,
      idleRestartTime: idleRestartTime.current,
      isCaptureSessionRunning,
      muxLiveStreamStatusLastUpdated,
    };
    const issue = findStreamIssue({ ...inputs, streamIngestState });
    if (issue === "backgrounded") setIsBackgrounded(false);
    if (issue === "disconnected") setHasAttemptedRestartPostDisconnect(true);
    if (issue === "idle") idleRestartTime.current = muxLiveStreamStatusLastUpdated ?? 0;
    const isStopped = issue === "idle" || streamIngestState === "STOPPED";
    if (!issue || !isStopped || !streamActive || !tryStartStream(false)) return;
    analytics.track("stream_ingest_detect_stream_issues_and_reset", {
      ...inputs,
      resetReason: RESET_REASONS[issue],
    });
  });
  useEffect(
    () => detectStreamIssuesAndReset(),
    [
      hasAttemptedRestartPostDisconnect,
      isInitialized,
      isCaptureSessionRunning,
      isConnectedToInternet,
      muxLiveStreamStatus,
      streamIngestState,
    ],
  );

  const handlePreviewError = (error: unknown, info: unknown) => {
    analytics.track("stream_ingest_preview_error_boundary", redactStreamKey({ error, info }, streamUrl));
    onPreviewError?.({ error, info });
  };
  return (
    // A new key resets the error boundary, so that the preview can render again.
    <ErrorBoundary
      key={String(shouldRenderPreview)}
      onError={handlePreviewError}
      screenName="InstructorEventStudio preview"
    >
      {shouldRenderPreview && <SAStreamPreview style={previewStyle} />}
    </ErrorBoundary>
  );
};
