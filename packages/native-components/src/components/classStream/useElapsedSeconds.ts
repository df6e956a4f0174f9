import { useSecondsSince } from "../../hooks/useSecondsSince";

export type PlaybackTime = {
  isPlayingVODStream: boolean;
  liveStreamStartTime: number | null;
  totalPlaybackTime: number;
};

/**
 * The second of the class that is being seen: in a recording its position, live the time since the broadcast began, and null
 * before that.
 */
export const useElapsedSeconds = ({
  isPlayingVODStream,
  liveStreamStartTime,
  totalPlaybackTime,
}: PlaybackTime) => {
  const liveSeconds = useSecondsSince(isPlayingVODStream ? null : liveStreamStartTime);
  return isPlayingVODStream ? totalPlaybackTime : liveSeconds;
};
