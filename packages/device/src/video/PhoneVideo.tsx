import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent, useRef } from "react";
import { StatusBar } from "react-native";
import { platform } from "../platform";
import { SystemBars } from "../systemBars";
import type { VideoProps } from "./types";
import { useLoading } from "./useLoading";

/** In milliseconds. By then a player does what it was told, unless somebody else has told it otherwise. */
const SETTLING = 1000;

export const PhoneVideo = (props: VideoProps) => {
  const { isFullscreen, paused, style, uri } = props;
  const player = useVideoPlayer(uri, (newPlayer) => {
    newPlayer.staysActiveInBackground = true;
    // Otherwise Android takes the network from the player a minute after the app has left the screen.
    newPlayer.showNowPlayingNotification = platform === "android";
    newPlayer.timeUpdateEventInterval = 0.25;
  });
  const { attempt, handleLoaded, handleLost } = useLoading(props, (seconds) => {
    player.currentTime = seconds;
  });
  /** After a failure the player may no longer know it. */
  const isLive = useRef(false);
  const playOrPause = () => (paused ? player.pause() : player.play());

  useEffect(playOrPause, [player, paused]);
  const tellPause = useEffectEvent((isPaused: boolean) => props.onPausedChange?.(isPaused));
  useEffect(() => {
    let settling: ReturnType<typeof setTimeout>;
    const subscription = player.addListener("playingChange", () => {
      clearTimeout(settling);
      settling = setTimeout(() => {
        // While it loads it also stands still.
        if (player.status === "readyToPlay" && player.playing === paused) tellPause(!paused);
      }, SETTLING);
    });
    return () => {
      clearTimeout(settling);
      subscription.remove();
    };
  }, [player, paused]);
  const loadAgain = useEffectEvent(() => player.replaceAsync(uri).catch(() => handleLost(null)));
  useEffect(() => {
    if (attempt > 0) void loadAgain();
  }, [attempt]);
  useEventListener(player, "sourceLoad", () => {
    // An iPhone's player also tells it of media that has failed, and when there is none.
    if (uri === null || player.status === "error") return;
    isLive.current = player.isLive;
    handleLoaded();
    // A player that had reached the end stands still when it gets its next media.
    playOrPause();
  });
  useEventListener(player, "timeUpdate", ({ currentTime }) => {
    // Android's player tells the time also while it stands still.
    if (player.playing) props.onProgress?.({ currentTime });
  });
  useEventListener(player, "statusChange", ({ oldStatus, status }) => {
    if (status === "readyToPlay") props.onReadyForDisplay?.();
    else if (status === "error") handleLost(isLive.current ? null : player.currentTime);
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
      {platform === "android" && isFullscreen ? (
        <>
          <StatusBar hidden />
          <SystemBars content="light" />
        </>
      ) : null}
      <VideoView contentFit="contain" nativeControls={false} player={player} style={style} />
    </>
  );
};
