import { subscribeToForeground } from "@quorvale/hooks";
import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StatusBar } from "react-native";
import { platform } from "../platform";
import type { VideoProps } from "./types";
import { useMediaLoading } from "./useMediaLoading";
import { usePauseTracker } from "./usePauseTracker";

/**
 * Milliseconds that the player may take to react to a change of `paused`. If its state still differs after
 * that, something else has paused or resumed it, such as a phone call.
 */
const SETTLING_MS = 1000;

export const PhoneVideo = (props: VideoProps) => {
  const { isFullscreen, paused, style, uri } = props;
  // Keep the first title. The player would load the video again to change it.
  const [title] = useState(props.title ?? undefined);
  const source = uri === null ? null : { metadata: { title }, uri };
  const player = useVideoPlayer(source, (newPlayer) => {
    newPlayer.timeUpdateEventInterval = 0.25;
  });
  const { attempt, handleLoaded, handleError, handleReady, retryIfOverdue } = useMediaLoading(
    props,
    (seconds) => {
      player.currentTime = seconds;
    },
  );
  /** Whether the media is a live stream. Stored here, because the player may forget it after an error. */
  const isLive = useRef(false);
  /**
   * Whether the player has new media that it hasn't started yet. False after an error, because an iPhone's
   * player may still report that it is ready.
   */
  const hasNewMedia = useRef(false);
  const { endPause, isInPause, markPause } = usePauseTracker();
  const playOrPause = () => (paused ? player.pause() : player.play());
  const reload = () => player.replaceAsync(source).catch(() => handleError(null));
  /**
   * Reloads a live class after a long pause, so that it continues live. Returns whether the class is being
   * reloaded.
   */
  const reloadAfterLongPause = () => {
    if (!endPause() || !isLive.current) return false;
    props.onLoadStart?.();
    void reload();
    return true;
  };

  useEffect(() => {
    const enableBackgroundPlayback = () => {
      try {
        // On Android, both setters start the player's service, which isn't allowed while the phone is locked.
        // The first setter then throws an error that is caught here. The second one would crash the app.
        player.staysActiveInBackground = true;
        // This notification lets the user stop a class on a locked iPhone. On Android, it keeps the player
        // connected to the network while the app is in the background.
        player.showNowPlayingNotification = true;
      } catch {
        // The class plays without the service until the app returns to the foreground.
      }
    };
    enableBackgroundPlayback();
    const unsubscribe = subscribeToForeground(enableBackgroundPlayback);
    return () => {
      unsubscribe();
      // Release the phone's audio. Otherwise, every later sound of this app would stop the music of other
      // apps on an iPhone.
      player.pause();
      player.showNowPlayingNotification = false;
    };
  }, [player]);
  const applyPause = useEffectEvent(() => {
    if (paused) markPause();
    // If the class is being reloaded, `playOrPause` runs later, once the class has loaded.
    if (paused || !reloadAfterLongPause()) playOrPause();
  });
  useEffect(() => applyPause(), [player, paused]);
  const reportPause = useEffectEvent((isPaused: boolean) => props.onPausedChange?.(isPaused));
  // Phone calls and the phone's own media controls also pause and resume the player, even while the app is
  // suspended.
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
        // A player that is still loading isn't paused, although it doesn't play.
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
  const startNewMedia = () => {
    if (uri === null || !hasNewMedia.current) return;
    hasNewMedia.current = false;
    isLive.current = player.isLive;
    handleLoaded();
    // A player that had reached the end doesn't start the next media by itself.
    playOrPause();
  };
  // A new player may report its first media before this component listens to it.
  useEffect(() => {
    hasNewMedia.current = true;
  }, [player]);
  // This event also fires when the same media is loaded again.
  useEventListener(player, "sourceChange", () => {
    hasNewMedia.current = true;
  });
  // On an iPhone, this event also fires for media that couldn't be loaded, and when there is no media. It
  // doesn't fire for media that loads slowly.
  useEventListener(player, "sourceLoad", () => {
    startNewMedia();
    // On Android, the player only becomes ready later. The `statusChange` event then calls `handleReady`.
    if (player.status === "readyToPlay") handleReady();
  });
  useEventListener(player, "timeUpdate", ({ currentTime }) => {
    // On Android, this event also fires while the player is paused or has failed, even in the background.
    // Don't reload a paused class there. It would start to play, for example during a phone call.
    if (!isInPause()) retryIfOverdue();
    if (player.playing) props.onProgress?.({ currentTime });
  });
  useEventListener(player, "statusChange", ({ oldStatus, status }) => {
    if (status === "readyToPlay") {
      startNewMedia();
      handleReady();
      props.onReadyForDisplay?.();
    } else if (status === "error") {
      hasNewMedia.current = false;
      handleError(isLive.current ? null : player.currentTime);
    } else if (status === "loading" && oldStatus === "readyToPlay") props.onPlaybackStalled?.();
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
        // Keep an iPhone from offering to copy text from the picture of a paused class.
        allowsVideoFrameAnalysis={false}
        contentFit="contain"
        nativeControls={false}
        player={player}
        style={style}
      />
    </>
  );
};
