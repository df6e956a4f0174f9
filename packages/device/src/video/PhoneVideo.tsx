import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent } from "react";
import { StatusBar } from "react-native";
import { platform } from "../platform";
import type { VideoProps } from "./types";
import { useLoading } from "./useLoading";

export const PhoneVideo = (props: VideoProps) => {
  const { isFullscreen, paused, style, uri } = props;
  const player = useVideoPlayer(uri, (newPlayer) => {
    newPlayer.staysActiveInBackground = true;
    newPlayer.timeUpdateEventInterval = 0.25;
  });
  const { attempt, handleLoaded, handleLost } = useLoading(props, (seconds) => {
    player.currentTime = seconds;
  });
  const playOrPause = () => (paused ? player.pause() : player.play());

  useEffect(playOrPause, [player, paused]);
  const loadAgain = useEffectEvent(() => player.replaceAsync(uri).catch(() => handleLost(null)));
  useEffect(() => {
    if (attempt > 0) void loadAgain();
  }, [attempt]);
  useEventListener(player, "sourceLoad", () => {
    handleLoaded();
    // A player that had reached the end stands still when it gets its next media.
    playOrPause();
  });
  useEventListener(player, "timeUpdate", ({ currentTime }) => props.onProgress?.({ currentTime }));
  useEventListener(player, "statusChange", ({ oldStatus, status }) => {
    if (status === "readyToPlay") props.onReadyForDisplay?.();
    else if (status === "error") handleLost(player.isLive ? null : player.currentTime);
    else if (status === "loading" && oldStatus === "readyToPlay") props.onPlaybackStalled?.();
  });
  useEventListener(player, "playToEnd", () => props.onEnd?.());
  useEventListener(player, "isExternalPlaybackActiveChange", ({ isExternalPlaybackActive }) =>
    props.onExternalPlaybackChange?.({ isExternalPlaybackActive }),
  );

  return (
    <>
      {platform === "android" && isFullscreen ? <StatusBar hidden /> : null}
      <VideoView contentFit="contain" nativeControls={false} player={player} style={style} />
    </>
  );
};
