import { type SyntheticEvent, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { loadMedia } from "./loadMedia";
import type { VideoProps } from "./types";
import { useLoading } from "./useLoading";

export const BrowserVideo = (props: VideoProps) => {
  const { paused, style, uri } = props;
  const element = useRef<HTMLVideoElement>(null);
  const [loadedUri, setLoadedUri] = useState<string | null>(null);
  const { attempt, handleLoaded, handleLost } = useLoading(props, (seconds) => {
    if (element.current) element.current.currentTime = seconds;
  });

  useEffect(() => {
    if (element.current && uri) return loadMedia(element.current, uri);
  }, [attempt, uri]);

  useEffect(() => {
    const video = element.current;
    if (!video || loadedUri !== uri) return;
    if (paused) {
      video.pause();
      return;
    }
    const pausing = new AbortController();
    const play = () => {
      video.play().catch(({ name }: DOMException) => {
        // Before the first press on a page its sound may not start; the press then starts it.
        if (name !== "NotAllowedError") return;
        document.addEventListener("click", play, { capture: true, once: true, signal: pausing.signal });
      });
    };
    play();
    return () => pausing.abort();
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
          handleLost(duration === Infinity ? null : currentTime);
        }}
        onLoadedMetadata={() => {
          setLoadedUri(uri);
          handleLoaded();
        }}
        onPause={handlePauseOrPlay}
        onPlay={handlePauseOrPlay}
        onTimeUpdate={({ currentTarget: video }) => {
          // It also tells the time when it is moved to another place while it stands still.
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
