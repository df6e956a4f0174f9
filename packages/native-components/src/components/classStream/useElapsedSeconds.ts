import { useSecondsSince } from "../../hooks/useSecondsSince";

export type PlaybackTime = {
  isPlayingVODStream: boolean;
  liveStreamStartTime: number | null;
  totalPlaybackTime: number;
};

/**
 * Returns the second of the class that the user is watching. Returns null before the live broadcast starts.
 */
export const useElapsedSeconds = ({
  isPlayingVODStream,
  liveStreamStartTime,
  totalPlaybackTime,
}: PlaybackTime) => {
  const liveSeconds = useSecondsSince(isPlayingVODStream ? null : liveStreamStartTime);
  return isPlayingVODStream ? totalPlaybackTime : liveSeconds;
};
