import { useSecondsSince } from "../../hooks/useSecondsSince";

export type PlaybackTime = {
  isPlayingVODStream: boolean;
  liveStreamStartTime: number | null;
  totalPlaybackTime: number;
};

/**
 * Returns the second of the class that the user is watching: the position in a recording, or the time since the live broadcast
 * started. Returns null before the broadcast starts.
 */
export const useElapsedSeconds = ({
  isPlayingVODStream,
  liveStreamStartTime,
  totalPlaybackTime,
}: PlaybackTime) => {
  const liveSeconds = useSecondsSince(isPlayingVODStream ? null : liveStreamStartTime);
  return isPlayingVODStream ? totalPlaybackTime : liveSeconds;
};
