/** No class is under way for more seconds than these: schedules ask from so long ago for what may not be over yet. */
export const MAX_CLASS_SECONDS = 12 * 3600;

export type ClassWithEndTime = {
  readonly endTime?: number | null;
  readonly liveStreamEndTime: number | null;
  readonly liveStreamStartTime: number | null;
  readonly status?: string | null;
};

/**
 * Whether a class is over. A stream that has begun decides for itself when it ends, be it hours before or after the planned
 * end, by which the server's `status` may go all the same.
 */
export const isClassOver = (
  { endTime, liveStreamEndTime, liveStreamStartTime, status }: ClassWithEndTime,
  now = Date.now() / 1000,
): boolean => {
  if (liveStreamEndTime != null) return true;
  // One that never got its end, as its instructor's phone gave out, isn't on air for ever.
  if (liveStreamStartTime != null) return liveStreamStartTime + MAX_CLASS_SECONDS <= now;
  return status === "AFTER" || (endTime != null && endTime <= now);
};
