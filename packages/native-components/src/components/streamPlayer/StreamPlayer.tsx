import { keepAwake, Video, type VideoProps } from "@quorvale/device";
import { useEffect, useEffectEvent } from "react";
import { analytics } from "../../utilities/analytics";
import { StreamMessage, type StreamMessageProps } from "./StreamMessage";
import { stylesheets } from "./StreamPlayer.styles";

type PlayerProps = Omit<VideoProps, "onExternalPlaybackChange" | "style"> & {
  /** Called when the video unmounts. The next time it is shown, it has to load again. */
  onUnmount: () => void;
};

type StreamPlayerProps = PlayerProps & { streamMessage: StreamMessageProps | null };

const trackExternalPlayback: VideoProps["onExternalPlaybackChange"] = ({ isExternalPlaybackActive }) =>
  analytics.track("consumer_stream_external_playback_change", { isExternalPlaybackActive });

const Player = ({ onUnmount, ...video }: PlayerProps) => {
  const handleUnmount = useEffectEvent(onUnmount);
  useEffect(() => {
    const allowSleep = keepAwake.start();
    return () => {
      allowSleep();
      handleUnmount();
    };
  }, []);
  return <Video {...video} onExternalPlaybackChange={trackExternalPlayback} style={stylesheets.main.video} />;
};

/** The video of a class, or the message that replaces it. The screen stays on while the video is mounted. */
export const StreamPlayer = ({ streamMessage, ...player }: StreamPlayerProps) =>
  streamMessage ? <StreamMessage {...streamMessage} /> : <Player {...player} />;
