type TipTime = {
  /** The position in the recording that the member watches. */
  classElapsedSeconds?: number | null;
  /** When the tip was decided on, in Unix seconds. */
  decisionTime: number;
  isPlayingVODStream?: boolean | null;
  liveStreamStartTime?: number | null;
};

/** The second of the class at which a tip was given. None for a tip without a class, or before its stream began. */
export const getClassElapsedSeconds = ({
  classElapsedSeconds,
  decisionTime,
  isPlayingVODStream,
  liveStreamStartTime,
}: TipTime): number | null | undefined => {
  if (isPlayingVODStream) return classElapsedSeconds && Math.trunc(classElapsedSeconds);
  return liveStreamStartTime == null ? null : Math.max(Math.trunc(decisionTime - liveStreamStartTime), 0);
};
