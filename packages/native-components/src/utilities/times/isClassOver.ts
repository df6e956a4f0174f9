/**
 * The maximum length of a class. Schedules also fetch classes that started up to this long ago, because they
 * may still be running.
 */
export const MAX_CLASS_SECONDS = 12 * 3600;

export type ClassWithEndTime = {
  readonly endTime?: number | null;
  readonly liveStreamEndTime: number | null;
  readonly liveStreamStartTime: number | null;
  readonly status?: string | null;
};

/**
 * Whether a class is over. Once a live stream has begun, only the end of the stream counts. The planned end
 * and the server's `status` may be wrong then.
 */
export const isClassOver = (
  { endTime, liveStreamEndTime, liveStreamStartTime, status }: ClassWithEndTime,
  now = Date.now() / 1000,
): boolean => {
  if (liveStreamEndTime != null) return true;
  // Keeps a class from being live forever. If the instructor's phone breaks down, the stream never gets an
  // end time.
  if (liveStreamStartTime != null) return liveStreamStartTime + MAX_CLASS_SECONDS <= now;
  return status === "AFTER" || (endTime != null && endTime <= now);
};
