import { type SyntheticEvent, useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { loadMedia } from "./loadMedia";
import type { VideoProps } from "./types";
import { useMediaLoading } from "./useMediaLoading";
import { usePauseTracker } from "./usePauseTracker";

/**
 * Seconds before the end of a live stream at which playback resumes after a long pause. At the very end,
 * there would be nothing to play yet.
 */
const SECONDS_BEHIND_LIVE = 20;

const seekToLiveEdge = (video: HTMLVideoElement) => {
  const { length } = video.seekable;
  if (length > 0) video.currentTime = video.seekable.end(length - 1) - SECONDS_BEHIND_LIVE;
};

export const BrowserVideo = (props: VideoProps) => {
  const { paused, style, uri } = props;
  const element = useRef<HTMLVideoElement>(null);
  const [loadedUri, setLoadedUri] = useState<string | null>(null);
  const { endPause, markPause } = usePauseTracker();
  const { attempt, handleLoaded, handleError, handleReady } = useMediaLoading(props, (seconds) => {
    if (element.current) element.current.currentTime = seconds;
  });

  useEffect(() => {
    if (element.current && uri) return loadMedia(element.current, uri);
  }, [attempt, uri]);

  const playOrPause = useEffectEvent((video: HTMLVideoElement) => {
    if (paused) {
      markPause();
      video.pause();
      return;
    }
    if (endPause() && video.duration === Infinity) seekToLiveEdge(video);
    video.play().catch(({ name }: DOMException) => {
      // Browsers play no sound before the user has pressed something on the page. An iPhone requires another
      // press for each new video element. Until then, the video counts as paused.
      if (name === "NotAllowedError") props.onPausedChange?.(true);
    });
  });
  useEffect(() => {
    if (element.current && loadedUri === uri) playOrPause(element.current);
  }, [paused, loadedUri, uri]);

  const handlePauseOrPlay = ({ currentTarget: video }: SyntheticEvent<HTMLVideoElement>) => {
    if (video.paused !== paused && !video.ended && loadedUri === uri) props.onPausedChange?.(video.paused);
  };

  return (
    <View style={[{ backgroundColor: "#000000" }, style]}>
      {/* biome-ignore lint/a11y/useMediaCaption: classes come without captions */}
      <video
        aria-label="Video"
        onCanPlay={props.onReadyForDisplay}
        onEnded={props.onEnd}
        onError={({ currentTarget: { currentTime, duration } }) => {
          setLoadedUri(null);
          handleError(duration === Infinity ? null : currentTime);
        }}
        onLoadedMetadata={() => {
          setLoadedUri(uri);
          handleLoaded();
          handleReady();
        }}
        onPause={handlePauseOrPlay}
        onPlay={handlePauseOrPlay}
        onTimeUpdate={({ currentTarget: video }) => {
          // This event also fires when a paused video moves to another position.
          if (!video.paused) props.onProgress?.({ currentTime: video.currentTime });
        }}
        onWaiting={props.onPlaybackStalled}
        playsInline
        ref={element}
        style={{ height: "100%", objectFit: "contain", width: "100%" }}
      />
    </View>
  );
};
