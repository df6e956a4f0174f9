import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent, useRef } from "react";
import { StatusBar } from "react-native";
import { platform } from "../platform";
import type { VideoProps } from "./types";
import { useMediaLoading } from "./useMediaLoading";
import { usePauseTracker } from "./usePauseTracker";

/**
 * Milliseconds that the player may take to react to a change of `paused`. If its state differs from `paused` after that,
 * something other than this component has paused or resumed it.
 */
const SETTLING_MS = 1000;

export const PhoneVideo = (props: VideoProps) => {
  const { isFullscreen, paused, style, uri } = props;
  const player = useVideoPlayer(uri, (newPlayer) => {
    newPlayer.staysActiveInBackground = true;
    // Without this notification, the user couldn't stop a class on a locked iPhone, and Android would cut off the player's
    // network a minute after the app went to the background.
    newPlayer.showNowPlayingNotification = true;
    newPlayer.timeUpdateEventInterval = 0.25;
  });
  const { attempt, handleLoaded, handleError, handleReady } = useMediaLoading(props, (seconds) => {
    player.currentTime = seconds;
  });
  /** Whether the media is a live stream. The player itself may no longer know this after an error. */
  const isLive = useRef(false);
  const { endPause, markPause } = usePauseTracker();
  const playOrPause = () => (paused ? player.pause() : player.play());
  const reload = () => player.replaceAsync(uri).catch(() => handleError(null));
  /** Reloads a live class after a long pause, so that it continues live. Returns whether the class is being reloaded. */
  const reloadAfterLongPause = () => {
    if (!endPause() || !isLive.current) return false;
    props.onLoadStart?.();
    void reload();
    return true;
  };

  const applyPause = useEffectEvent(() => {
    if (paused) markPause();
    // If the class is being reloaded, `playOrPause` is only called once it has loaded.
    if (paused || !reloadAfterLongPause()) playOrPause();
  });
  useEffect(() => applyPause(), [player, paused]);
  useEffect(
    () => () => {
      // Without this, every later sound of this app would stop the music of other apps on an iPhone.
      player.pause();
      player.showNowPlayingNotification = false;
    },
    [player],
  );
  const reportPause = useEffectEvent((isPaused: boolean) => props.onPausedChange?.(isPaused));
  // Phone calls and the phone's own media controls also pause and resume the player, even while the app is suspended.
  const handlePlayingChange = useEffectEvent((isPlaying: boolean) => {
    if (!isPlaying && player.status === "readyToPlay") markPause();
    if (isPlaying && reloadAfterLongPause()) reportPause(false);
  });
  useEffect(() => {
    let settlingTimeout: ReturnType<typeof setTimeout>;
    const subscription = player.addListener("playingChange", ({ isPlaying }) => {
      handlePlayingChange(isPlaying);
      clearTimeout(settlingTimeout);
      settlingTimeout = setTimeout(() => {
        // A player that is loading doesn't play either, but it isn't paused.
        if (player.status === "readyToPlay" && player.playing === paused) reportPause(!paused);
      }, SETTLING_MS);
    });
    return () => {
      clearTimeout(settlingTimeout);
      subscription.remove();
    };
  }, [player, paused]);
  const retry = useEffectEvent(reload);
  useEffect(() => {
    if (attempt > 0) void retry();
  }, [attempt]);
  useEventListener(player, "sourceLoad", () => {
    // On an iPhone, this event also fires for media that couldn't be loaded, and when there is no media.
    if (uri === null || player.status === "error") return;
    isLive.current = player.isLive;
    handleLoaded();
    // A player that had reached the end doesn't start the next media by itself.
    playOrPause();
    // On Android, the player isn't ready yet at this point. The `statusChange` event reports when it is, which may take a while
    // on a slow connection.
    if (player.status === "readyToPlay") handleReady();
  });
  useEventListener(player, "timeUpdate", ({ currentTime }) => {
    // On Android, this event also fires while the player is paused.
    if (player.playing) props.onProgress?.({ currentTime });
  });
  useEventListener(player, "statusChange", ({ oldStatus, status }) => {
    if (status === "readyToPlay") {
      handleReady();
      props.onReadyForDisplay?.();
    } else if (status === "error") handleError(isLive.current ? null : player.currentTime);
    else if (status === "loading" && oldStatus === "readyToPlay") props.onPlaybackStalled?.();
  });
  useEventListener(player, "playToEnd", () => {
    // On Android, this event fires immediately if there is no media.
    if (uri !== null) props.onEnd?.();
  });
  useEventListener(player, "isExternalPlaybackActiveChange", ({ isExternalPlaybackActive }) =>
    props.onExternalPlaybackChange?.({ isExternalPlaybackActive }),
  );

  return (
    <>
      {platform === "android" && isFullscreen ? <StatusBar hidden /> : null}
      <VideoView
        // If this were true, an iPhone would offer to copy text from the picture of a paused class.
        allowsVideoFrameAnalysis={false}
        contentFit="contain"
        nativeControls={false}
        player={player}
        style={style}
      />
    </>
  );
};
