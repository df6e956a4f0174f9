import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent, useRef } from "react";
import { StatusBar } from "react-native";
import { platform } from "../platform";
import type { VideoProps } from "./types";
import { useMediaLoading } from "./useMediaLoading";
import { usePauseTracker } from "./usePauseTracker";

/** In milliseconds. By then a player does what it was told, unless somebody else has told it otherwise. */
const SETTLING_MS = 1000;

export const PhoneVideo = (props: VideoProps) => {
  const { isFullscreen, paused, style, uri } = props;
  const player = useVideoPlayer(uri, (newPlayer) => {
    newPlayer.staysActiveInBackground = true;
    // Otherwise nothing on a locked iPhone stops the class, and Android takes the network from the player a minute after the
    // app has left the screen.
    newPlayer.showNowPlayingNotification = true;
    newPlayer.timeUpdateEventInterval = 0.25;
  });
  const { attempt, handleLoaded, handleError, handleReady } = useMediaLoading(props, (seconds) => {
    player.currentTime = seconds;
  });
  /** After a failure the player may no longer know it. */
  const isLive = useRef(false);
  const { endPause, markPause } = usePauseTracker();
  const playOrPause = () => (paused ? player.pause() : player.play());
  const reload = () => player.replaceAsync(uri).catch(() => handleError(null));
  /** Loaded anew, a live class goes on with the present. */
  const catchUp = () => {
    if (!endPause() || !isLive.current) return false;
    props.onLoadStart?.();
    void reload();
    return true;
  };

  const applyPause = useEffectEvent(() => {
    if (paused) markPause();
    // What is loaded anew plays once it is there.
    if (paused || !catchUp()) playOrPause();
  });
  useEffect(() => applyPause(), [player, paused]);
  useEffect(
    () => () => {
      // Otherwise each later sound of this app ends the music of others on an iPhone.
      player.pause();
      player.showNowPlayingNotification = false;
    },
    [player],
  );
  const reportPause = useEffectEvent((isPaused: boolean) => props.onPausedChange?.(isPaused));
  // Calls and the phone's own controls pause it and let it go on, too, while the app may be asleep.
  const handlePlayingChange = useEffectEvent((isPlaying: boolean) => {
    if (!isPlaying && player.status === "readyToPlay") markPause();
    if (isPlaying && catchUp()) reportPause(false);
  });
  useEffect(() => {
    let settlingTimeout: ReturnType<typeof setTimeout>;
    const subscription = player.addListener("playingChange", ({ isPlaying }) => {
      handlePlayingChange(isPlaying);
      clearTimeout(settlingTimeout);
      settlingTimeout = setTimeout(() => {
        // While it loads it also stands still.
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
    // An iPhone's player also tells it of media that has failed, and when there is none.
    if (uri === null || player.status === "error") return;
    isLive.current = player.isLive;
    handleLoaded();
    // A player that had reached the end stands still when it gets its next media.
    playOrPause();
    // Android's player isn't yet, and on a slow line it takes a while.
    if (player.status === "readyToPlay") handleReady();
  });
  useEventListener(player, "timeUpdate", ({ currentTime }) => {
    // Android's player tells the time also while it stands still.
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
    // Android's player is at once at the end of nothing.
    if (uri !== null) props.onEnd?.();
  });
  useEventListener(player, "isExternalPlaybackActiveChange", ({ isExternalPlaybackActive }) =>
    props.onExternalPlaybackChange?.({ isExternalPlaybackActive }),
  );

  return (
    <>
      {platform === "android" && isFullscreen ? <StatusBar hidden /> : null}
      <VideoView
        // Otherwise a paused class offers to copy the writing in it.
        allowsVideoFrameAnalysis={false}
        contentFit="contain"
        nativeControls={false}
        player={player}
        style={style}
      />
    </>
  );
};
