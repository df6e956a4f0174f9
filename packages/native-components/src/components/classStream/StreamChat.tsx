import type { OrientationLock } from "@quorvale/device";
import { useEffect, useState } from "react";
import { Comments, PortraitComments } from "../classChat";

type ClassTime = {
  isPlayingVODStream: boolean;
  liveStreamStartTime: number | null;
  totalPlaybackTime: number;
};

/**
 * The second of the class that is being seen: in a recording its position, live the time since the broadcast began, and null
 * before that.
 */
const useElapsedSeconds = ({ isPlayingVODStream, liveStreamStartTime, totalPlaybackTime }: ClassTime) => {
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

type StreamChatProps = ClassTime & {
  /** The player's controls are to be reached through the chat. */
  areControlsInFront: boolean;
  instructorId: number | undefined;
  isLandscape: boolean;
  onClose: () => void;
  onTouch: () => void;
  setOrientation: (orientation: OrientationLock) => void;
};

/** The chat of a class: over its video, or below it in a phone that is held upright. */
export const StreamChat = ({
  areControlsInFront,
  instructorId,
  isLandscape,
  onClose,
  onTouch,
  setOrientation,
  ...time
}: StreamChatProps) => {
  const elapsedSeconds = useElapsedSeconds(time);
  const shared = { elapsedSeconds, instructorId, isPlayingVODStream: time.isPlayingVODStream };
  return isLandscape ? (
    <Comments
      {...shared}
      canComment
      isTransparent={areControlsInFront}
      pointerEvents={areControlsInFront ? "none" : undefined}
      rightAligned
      setControlsPressedTime={onTouch}
      setOrientation={setOrientation}
    />
  ) : (
    <PortraitComments {...shared} onClose={onClose} />
  );
};
