type TipTime = {
  /** The member's position in the recording. */
  classElapsedSeconds?: number | null;
  /** When the member went on to the payment, in Unix seconds. */
  decisionTime: number;
  isPlayingVODStream?: boolean | null;
  liveStreamStartTime?: number | null;
};

/**
 * Returns how many seconds after the start of the class the member gave the tip. Returns null for a tip without a class, or
 * before its stream began.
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
