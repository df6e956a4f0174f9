type TipTime = {
  /** The member's position in the recording, in seconds. */
  classElapsedSeconds?: number | null;
  /** When the member continued to the payment, in Unix seconds. */
  decisionTime: number;
  isPlayingVODStream?: boolean | null;
  liveStreamStartTime?: number | null;
};

/**
 * Returns when the member gave the tip, in seconds since the start of the class. Returns null if the tip has
 * no class, or if the live stream hasn't started yet.
 */
export const getClassElapsedSeconds = ({
  classElapsedSeconds,
  decisionTime,
  isPlayingVODStream,
  liveStreamStartTime,
}: TipTime): number | null | undefined => {
  if (isPlayingVODStream) return classElapsedSeconds && Math.trunc(classElapsedSeconds);
  return liveStreamStartTime == null ? null : Math.max(Math.trunc(decisionTime - liveStreamStartTime), 0);
};
