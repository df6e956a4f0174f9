import { orientation as deviceOrientation, type OrientationLock, useIsAnyModalOpen } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { ROUTING_TYPES } from "../../context/leaveReviewModal";
import { useBackHandler } from "../../hooks/useBackHandler";
import { usePreventSwipeBack } from "../../hooks/usePreventSwipeBack";
import { useReviewPromptOnLeave } from "../../hooks/useReviewPromptOnLeave";
import { goBack } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { StreamOverlay } from "../streamOverlay";
import { StreamPlayer } from "../streamPlayer";
import { ClassStream } from "./ClassStream";
import type { ClassStreamClass } from "./ClassStream.fragments";
import { getStreamMessage } from "./ClassStream.utils";
import { getTotalDuration, getVideoAssetStartTimes } from "./playlist";
import { StreamChat } from "./StreamChat";
import { useControlsVisibility } from "./useControlsVisibility";
import { usePlaylist } from "./usePlaylist";
import { useReviewPrompt } from "./useReviewPrompt";
import { useStallDetection } from "./useStallDetection";

type ClassStreamDataLayerProps = ClassStreamClass & {
  /** Whether the window is so low that the chat is beside the player instead of below it. */
  hasSideColumn: boolean;
  hidePortraitComments: () => void;
  isAfterScheduledStartTime: boolean;
  isPlayingVODStream: boolean;
  /** Called with the current position in a recording, in seconds. A chat outside this component needs it. */
  onPlaybackTime?: (totalPlaybackTime: number) => void;
  orientation: OrientationLock;
  setOrientation: (orientation: OrientationLock) => void;
  setUserViewedStream: (hasViewed: boolean) => void;
  shouldShowPortraitComments: boolean;
};

/** Plays the live stream or the recording of a class, with the player's controls and the chat. */
export const ClassStreamDataLayer = ({
  hasSideColumn,
  hidePortraitComments,
  isAfterScheduledStartTime,
  isPlayingVODStream,
  onPlaybackTime,
  orientation,
  setOrientation,
  setUserViewedStream,
  shouldShowPortraitComments,
  ...classInstance
}: ClassStreamDataLayerProps) => {
  const { format, id, instructor2, liveStreamStartTime, liveStreamURL, name } = classInstance;
  const videos = classInstance.videos ?? [];
  const isLandscape = orientation !== "PORTRAIT";
  const isFocused = useIsFocused();
  const isAnyModalOpen = useIsAnyModalOpen();
  const navigation = useNavigation();
  const { hasReviewed, leave } = useReviewPromptOnLeave({ format, id });

  const [videoIsPausedByUser, setVideoIsPausedByUser] = useState(isWeb);
  const [videoIsLoading, setVideoIsLoading] = useState(true);
  const [videoIsEnded, setVideoIsEnded] = useState(false);
  const [hasPlayed, setHasPlayed] = useState(false);
  const [areCommentsShown, comments] = useIsOpen(true);
  const textState = useState("");
  const { dispatch, totalPlaybackTime, videoAssetIndex, videoRef } = usePlaylist(videos);
  const isPaused = videoIsPausedByUser || !isFocused || isAnyModalOpen;
  const { isStalled: videoIsStalled, recordProgress, recordStall } = useStallDetection(isPaused);

  // The last URL of the live stream. The server removes the URL when the broadcast ends, but the player still
  // has to play the last seconds.
  const [retainedLiveURL, setRetainedLiveURL] = useState(liveStreamURL);
  if (liveStreamURL && liveStreamURL !== retainedLiveURL) setRetainedLiveURL(liveStreamURL);
  // Whether the broadcast is over. If the video stalls then, it has reached its end.
  const isOffAir = !isPlayingVODStream && classInstance.liveStreamEndTime != null;
  // Whether the live stream may continue after the player has reported its end. The player also reports an
  // end if the broadcast is only interrupted.
  const canStreamResume = !isPlayingVODStream && !isOffAir;
  const [liveAttempt, setLiveAttempt] = useState(0);
  if (isOffAir && videoIsStalled && !videoIsEnded) setVideoIsEnded(true);

  const streamMessage = getStreamMessage({
    ...classInstance,
    isAfterScheduledStartTime,
    streamHasFinished: isPlayingVODStream ? !videos.length : isOffAir && (videoIsEnded || !hasPlayed),
    videoIsLoading,
    videoIsStalled,
  });
  const controls = useControlsVisibility({ isVideoHidden: videoIsEnded || streamMessage !== null, isPaused });

  useReviewPrompt({
    format,
    hasPlayed,
    hasReviewed,
    id,
    isEnded: videoIsEnded && !canStreamResume,
    onPrompt: () => setOrientation("PORTRAIT"),
  });
  useEffect(() => deviceOrientation.lock(orientation), [orientation]);
  useBackHandler(isLandscape, () => setOrientation("PORTRAIT"));
  usePreventSwipeBack(isLandscape);
  const totalDuration = getTotalDuration(videos);
  // At the end of a recording, the player jumps back to the start. New comments still belong to the end.
  const chatTime = videoIsEnded && totalPlaybackTime === 0 ? Math.floor(totalDuration) : totalPlaybackTime;
  const reportPlaybackTime = useEffectEvent(() => onPlaybackTime?.(chatTime));
  useEffect(() => reportPlaybackTime(), [chatTime]);
  // The video only counts as watched once the user can see it. `isPaused` is also true while another screen
  // or a modal covers it.
  useEffect(() => {
    if (!isPaused) setUserViewedStream(true);
  }, [setUserViewedStream, isPaused]);

  const onProgress = ({ currentTime }: { currentTime: number }) => {
    recordProgress();
    setHasPlayed(true);
    setVideoIsEnded(false);
    // Ignore progress events while a part of the recording loads. They still refer to the previous part.
    if (isPlayingVODStream && !videoIsLoading) dispatch({ type: "UPDATE_PROGRESS", seconds: currentTime });
  };
  const onEnd = () => {
    if (isPlayingVODStream && videoAssetIndex + 1 < videos.length) {
      dispatch({ type: "GO_TO_PART", index: videoAssetIndex + 1 });
      return;
    }
    setVideoIsEnded(true);
    if (canStreamResume) setLiveAttempt(liveAttempt + 1);
    if (!isPlayingVODStream) return;
    setVideoIsPausedByUser(true);
    dispatch({ type: "GO_TO", seconds: 0 });
  };
  const hasChat = isLandscape ? areCommentsShown && liveStreamStartTime != null : shouldShowPortraitComments;
  const goBackFromPage = () => goBack({ backupRouteName: "Explore", navigation });

  return (
    <ClassStream
      chat={
        hasChat && (
          <StreamChat
            // Don't use `controls.isShown` here. It stays true while a message replaces the video, which
            // would block the chat.
            areControlsInUse={isPaused || controls.wasTouchedRecently}
            hasMouse={controls.hasMouse}
            hasSideColumn={hasSideColumn}
            instructorId={instructor2?.id}
            isLandscape={isLandscape}
            isPlayingVODStream={isPlayingVODStream}
            liveStreamStartTime={liveStreamStartTime}
            onClose={hidePortraitComments}
            onTouch={controls.onTouch}
            setOrientation={setOrientation}
            totalPlaybackTime={chatTime}
            textState={textState}
          />
        )
      }
      hasSideColumn={hasSideColumn}
      isLandscape={isLandscape}
      isOnTop={isFocused}
      onMouseMove={controls.onMouseMove}
      overlay={
        <StreamOverlay
          areCommentsShown={areCommentsShown}
          isLandscape={isLandscape}
          isPaused={isPaused}
          isPlayingVODStream={isPlayingVODStream}
          isShown={controls.isShown}
          name={name}
          onBack={() => leave(goBackFromPage, { params: null, route: "Explore", type: ROUTING_TYPES.back })}
          onDrag={controls.onDrag}
          onFocusChange={controls.onFocusChange}
          onSeek={(seconds) => dispatch({ type: "GO_TO", seconds })}
          onSkip={(seconds) => dispatch({ type: "SKIP", seconds })}
          onSkipToPart={(index) => dispatch({ type: "GO_TO_PART", index })}
          onToggleComments={comments.toggle}
          onToggleOrientation={() => setOrientation(isLandscape ? "PORTRAIT" : "LANDSCAPE")}
          onTogglePlayback={() => setVideoIsPausedByUser(!videoIsPausedByUser)}
          onTouch={controls.onTouch}
          partsTotal={videos.length}
          partStartTimes={getVideoAssetStartTimes(videos).slice(1, -1)}
          showStreamMessage={streamMessage !== null}
          totalDuration={totalDuration}
          totalPlaybackTime={totalPlaybackTime}
          videoAssetIndex={videoAssetIndex}
          videoIsWaiting={videoIsLoading || videoIsStalled}
        />
      }
      player={
        <StreamPlayer
          isFullscreen={isLandscape}
          key={liveAttempt}
          onEnd={onEnd}
          onUnmount={() => setVideoIsLoading(true)}
          onLoad={() => setVideoIsLoading(false)}
          onLoadStart={() => setVideoIsLoading(true)}
          onPausedChange={(isPausedByPhone) => {
            // Ignore the pause that the player reports at the end of a video. Other reports count, for
            // example after a press on a headset's button. A pause also counts if a live broadcast was
            // interrupted. The browser may then be waiting for the user to press play.
            if (!isPausedByPhone || !videoIsEnded || canStreamResume) setVideoIsPausedByUser(isPausedByPhone);
          }}
          onPlaybackStalled={() => recordStall(true)}
          onProgress={onProgress}
          onReadyForDisplay={() => recordStall(false)}
          paused={isPaused}
          ref={videoRef}
          streamMessage={streamMessage}
          title={name}
          uri={(isPlayingVODStream ? videos[videoAssetIndex]?.url : retainedLiveURL) ?? null}
        />
      }
    />
  );
};
