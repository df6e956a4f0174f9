import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import {
  alert,
  type ConnectionType,
  keepAwake,
  networkState,
  orientation,
  RtmpIngestModule,
  useMarkModalOpen,
} from "@quorvale/device";
import { useIsAppActive, useIsOpen, useOnForeground } from "@quorvale/hooks";
import type { JoinedUser } from "@quorvale/native-components/src/components/classChat/ClassChat.utils";
import { getViewersTotal } from "@quorvale/native-components/src/components/liveStreamTimer";
import { useSendMutation, useServerQuery } from "@quorvale/native-components/src/graphql";
import { useAuthorizedUserId } from "@quorvale/native-components/src/hooks/member";
import { useDeviceOrientation } from "@quorvale/native-components/src/hooks/useDeviceOrientation";
import { useExclusiveAction } from "@quorvale/native-components/src/hooks/useExclusiveAction";
import { usePermissions } from "@quorvale/native-components/src/hooks/usePermissions";
import { usePreventLeaving } from "@quorvale/native-components/src/hooks/usePreventLeaving";
import { useRetainedData } from "@quorvale/native-components/src/hooks/useRetainedData";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { analytics } from "@quorvale/native-components/src/utilities/analytics";
import { showErrorAlert } from "@quorvale/native-components/src/utilities/errors";
import { generateBack } from "@quorvale/native-components/src/utilities/navigation";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import {
  createChangeCheck,
  sendAndVerify,
  useSendOnce,
} from "@quorvale/native-components/src/utilities/unconfirmedRequests";
import { StackActions, useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { InstructorEventStudio } from "./InstructorEventStudio";
import {
  classQuery,
  createLiveStreamMutation,
  endLiveStreamMutation,
  type StudioClass,
} from "./InstructorEventStudio.operations";
import { styles } from "./InstructorEventStudio.styles";
import {
  flipCamera,
  getGoLivePrompt,
  getIngestOrientation,
  getJoinedUsers,
  getRequiredAccessText,
  getStreamUrl,
  SCREEN_LOCK,
  studioPermissions,
} from "./InstructorEventStudio.utils";
import { Overlay } from "./overlay";
import {
  generateStartStream,
  recordInstructorPresence,
  redactStreamKey,
  StreamIngest,
  type StreamLoadingState,
} from "./streamIngest";

const POLL_INTERVAL_MS = 7500;

const { CAMERA_DIRECTION_ARGUMENT, FRAME_RATE_ARGUMENT, VIDEO_FRAME_RESOLUTIONS_ARGUMENT } =
  RtmpIngestModule.values;

/** The screen on which an instructor broadcasts a class with the phone's camera. */
export const InstructorEventStudioDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorEventStudio">) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  const isFocused = useIsFocused();
  const [isActive] = useIsAppActive();
  const [deviceOrientation] = useDeviceOrientation();
  const [permissions, hasRequestedPermissions] = usePermissions({ permissions: studioPermissions });
  const [showComments, commentsVisibility] = useIsOpen(true);
  const [cameraDirection, setCameraDirection] = useState<number>(CAMERA_DIRECTION_ARGUMENT.Back);
  const [connectionType, setConnectionType] = useState<ConnectionType | null>(null);
  const [isPrepared, setIsPrepared] = useState(false);
  const [joinedUsers, setJoinedUsers] = useState<readonly JoinedUser[]>([]);
  const [streamIngestLoadingState, setStreamIngestLoadingState] = useState<StreamLoadingState | null>(null);
  const [streamPreviewCrashed, setStreamPreviewCrashed] = useState(false);

  const { data, loading, refetch } = useQuery(
    classQuery,
    id == null ? skipToken : { pollInterval: POLL_INTERVAL_MS, variables: { input: { id } } },
  );
  // Keep the last loaded class, so that the broadcast continues if a request fails.
  const { retained: classInstance } = useRetainedData(data?.class, { filters: String(id), loading });
  const [startLiveStream, isLoadingStartStream] = useSendMutation(createLiveStreamMutation);
  const [endLiveStream, isLoadingEndStream] = useSendMutation(endLiveStreamMutation);

  const isLiveNow = classInstance?.isLiveNow ?? false;
  const hasEnded = !isLiveNow && classInstance?.liveStreamEndTime != null;
  const hasProperPermissions = studioPermissions.every((name) => permissions[name] === "granted");
  const streamUrl = getStreamUrl(classInstance?.streamKey);
  const viewersTotal = classInstance ? getViewersTotal(classInstance) : 0;

  const client = useApolloClient();
  /**
   * Returns the class from the cache. Unlike `classInstance`, it is up to date even after this screen has
   * closed.
   */
  const getCachedClass = (classId: number) =>
    client.readQuery({ query: classQuery, variables: { input: { id: classId } } })?.class;
  const queryServer = useServerQuery();
  const startStreamOnce = useSendOnce({
    outcomeCheck: createChangeCheck(
      async (classId: number) => (await queryServer(classQuery, { input: { id: classId } }))?.class,
      (latest) => latest.isLiveNow || latest.streamKey !== (classInstance?.streamKey ?? null),
      classInstance,
    ),
    getResendPrompt: () => [
      "Your class may already be going live",
      "We haven’t received confirmation yet. Going live again may restart the stream.",
      "Go Live",
    ],
    key: `Studio:${id}`,
    send: (classId) => startLiveStream({ input: { classId } }),
  });

  const goLive = async () => {
    // Don't go live if this screen has closed, because the camera is off. The alert that calls this function
    // may still be open.
    if (id == null || !navigation.isFocused()) return;
    recordInstructorPresence();
    const { error } = await startStreamOnce(id);
    if (!error || getCachedClass(id)?.isLiveNow) return;
    showErrorAlert(error, "Error setting up stream", "Please try again", [
      { text: "Confirm", style: "cancel" },
      { text: "Go Live", onPress: () => void goLive() },
    ]);
  };
  const endLive = async () => {
    if (id == null) return;
    const { error } = await sendAndVerify({
      isApplied: ({ liveStreamEndTime }: StudioClass) => liveStreamEndTime !== null,
      refetch,
      send: () => endLiveStream({ input: { classId: id } }),
    });
    if (!error || getCachedClass(id)?.liveStreamEndTime != null) return;
    showErrorAlert(error, "Error ending stream", "Please try again", [
      { text: "Cancel", style: "cancel" },
      { text: "End Live", onPress: () => void endLive() },
    ]);
  };
  const handleMainButtonPress = () => {
    if (isLiveNow) {
      alert("End Live Stream?", "You will not be able to restart the live stream once it has ended", [
        { text: "Cancel", style: "cancel" },
        { text: "End Live", onPress: () => void endLive() },
      ]);
    } else if (!hasProperPermissions) {
      alert(
        "Your camera is not ready",
        `Allow access to your ${getRequiredAccessText(permissions)} in your phone’s settings, then enter the studio again.`,
      );
    } else if (!isPrepared || streamPreviewCrashed) {
      alert(
        "Your camera is not ready",
        "Please try again in a moment. If that doesn’t help, leave the studio and enter it again.",
      );
    } else {
      const { button, message, title } = getGoLivePrompt(connectionType);
      alert(title, message, [
        { text: "Cancel", style: "cancel" },
        { text: button, onPress: () => void goLive() },
      ]);
    }
  };

  const onBack = generateBack({
    backupParams: { id },
    backupRouteName: "InstructorEventProfile",
    navigation,
  });

  useMarkModalOpen(isFocused);
  useEffect(() => networkState.listen(({ type }) => setConnectionType(type)), []);
  useEffect(() => (isFocused ? orientation.lock(SCREEN_LOCK) : undefined), [isFocused]);
  useEffect(() => {
    // Android pauses animations in the background. If this screen closed there with an animation, it would
    // still be open when the user returns, and broadcast the class again for a moment. Set this early: a screen
    // that closes keeps its old options.
    if (!isIos) navigation.setOptions({ animation: "none" });
  }, [navigation]);
  useEffect(() => (hasProperPermissions ? keepAwake.start() : undefined), [hasProperPermissions]);
  const updateJoinedUsers = useEffectEvent(() => {
    if (classInstance) setJoinedUsers((joined) => getJoinedUsers(classInstance, joined));
  });
  useEffect(() => updateJoinedUsers(), [viewersTotal]);

  usePreventLeaving(isLiveNow || isLoadingStartStream, (leave) => {
    // Show no alert in the background, because the user couldn't respond to it.
    if (!isActive) return leave();
    alert(
      "Leave the Studio?",
      "Your class will stay live, but no one will see you until you enter the studio again.",
      [
        { text: "Cancel", style: "cancel" },
        { text: "Leave", onPress: leave },
      ],
    );
  });
  // Refetch the class when the user returns to the app, because it may have ended in the meantime. The
  // "Retry" button stays hidden until the server responds.
  const [refetchClass, isRefetchingClass] = useExclusiveAction(() => refetch());
  useOnForeground(refetchClass);
  const leaveWhenInactive = useEffectEvent(() => {
    // On Android, close this screen when the app becomes inactive. The prompt for the camera permission also
    // makes the app inactive, but must not close this screen.
    if (!isIos && !isActive && hasRequestedPermissions && isFocused) onBack();
  });
  useEffect(() => leaveWhenInactive(), [isActive]);

  const showCompletedScreen = useEffectEvent(() =>
    navigation.dispatch({
      ...StackActions.replace("InstructorLiveStreamCompleted", { classId: id }),
      source: route.key,
      target: navigation.getState().key,
    }),
  );
  useEffect(() => {
    if (hasEnded) showCompletedScreen();
  }, [hasEnded]);

  const generateTrack = (event: string) => (report: object) =>
    analytics.track(event, redactStreamKey(report, streamUrl));
  return (
    <InstructorEventStudio
      camera={
        hasProperPermissions && (
          <StreamIngest
            cameraDirection={cameraDirection}
            frameRate={FRAME_RATE_ARGUMENT.Rate24fps}
            isLiveNow={isLiveNow}
            liveStreamEndTime={classInstance?.liveStreamEndTime}
            muxLiveStreamStatus={classInstance?.muxLiveStreamStatus}
            muxLiveStreamStatusLastUpdated={classInstance?.muxLiveStreamStatusLastUpdated}
            onError={({ errors, message }) =>
              generateTrack("stream_ingest_error")({ error: errors, message })
            }
            onLoading={setStreamIngestLoadingState}
            onPrepared={() => setIsPrepared(true)}
            onPreviewError={() => setStreamPreviewCrashed(true)}
            onStateChange={({ state }) => generateTrack("stream_ingest_state_change")({ state })}
            onWarning={generateTrack("stream_ingest_warning")}
            orientation={getIngestOrientation(deviceOrientation)}
            previewStyle={styles.preview}
            resolution={VIDEO_FRAME_RESOLUTIONS_ARGUMENT.Standard1080p}
            shouldRenderPreview={!streamPreviewCrashed}
            streamActive={streamUrl !== null && classInstance?.liveStreamEndTime == null}
            streamUrl={streamUrl}
          />
        )
      }
      overlay={
        <Overlay
          authorizedUserId={authorizedUserId}
          classId={classInstance?.id}
          deviceOrientation={deviceOrientation}
          isLiveNow={isLiveNow}
          isLoadingEndStream={isLoadingEndStream}
          isLoadingStartStream={isLoadingStartStream}
          joinedUsers={joinedUsers}
          liveStreamStartTime={classInstance?.liveStreamStartTime}
          onBack={onBack}
          onFlipCamera={() => setCameraDirection(flipCamera)}
          onHideComments={commentsVisibility.toggle}
          onPress={handleMainButtonPress}
          onResetStreamPreview={() => setStreamPreviewCrashed(false)}
          onRetry={() => {
            recordInstructorPresence();
            void generateStartStream({
              isInitialSetup: false,
              onLoading: setStreamIngestLoadingState,
              streamUrl,
            })();
          }}
          showComments={showComments}
          streamIngestLoadingState={
            isRefetchingClass && streamIngestLoadingState?.restart === "OFFERED"
              ? { errorCode: null, isLoading: true, restart: null }
              : streamIngestLoadingState
          }
          streamPreviewCrashed={streamPreviewCrashed}
          viewersTotal={viewersTotal}
        />
      }
    />
  );
};
