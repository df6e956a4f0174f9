import { useEffect, useState } from "react";

export type ClassTime = {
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
}: ClassTime) => {
  const liveStart = isPlayingVODStream ? null : liveStreamStartTime;
  const read = () => (liveStart === null ? null : Math.max(Math.floor(Date.now() / 1000 - liveStart), 0));
  const [liveSeconds, setLiveSeconds] = useState(read);
  useEffect(() => {
    const update = () => setLiveSeconds(read());
    update();
    if (liveStart === null) return;
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [liveStart]);
  return isPlayingVODStream ? totalPlaybackTime : liveSeconds;
};
