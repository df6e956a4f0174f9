import type { ClassStreamClass } from "./ClassStream.fragments";

type StreamState = Pick<ClassStreamClass, "isLiveNow" | "liveStreamEndTime" | "muxLiveStreamStatus"> & {
  isAfterScheduledStartTime: boolean;
  /** Whether the broadcast or recording has nothing left to play. */
  streamHasFinished: boolean;
  videoIsLoading: boolean;
  videoIsStalled: boolean;
};

/** Returns the message to show in place of the video, or null if the video can be shown. */
export const getStreamMessage = ({
  isAfterScheduledStartTime,
  isLiveNow,
  liveStreamEndTime,
  muxLiveStreamStatus,
  streamHasFinished,
  videoIsLoading,
  videoIsStalled,
}: StreamState) => {
  if (streamHasFinished) return { message: "Thank you for joining in!", title: "Live stream has ended" };
  if ((!videoIsLoading && !videoIsStalled) || liveStreamEndTime != null) return null;
  if (muxLiveStreamStatus === "DISCONNECTED" || muxLiveStreamStatus === "IDLE") {
    return { message: "They may be having technical issues", title: "The instructor has disconnected" };
  }
  if (muxLiveStreamStatus === "CONNECTED") {
    return { message: "The stream will begin momentarily", title: "The instructor is connecting..." };
  }
  if (isAfterScheduledStartTime && !isLiveNow) {
    return {
      message: "Waiting for the instructor to begin the stream",
      title: "Live stream will begin shortly",
    };
  }
  return null;
};
