/**
 * The maximum length of a class. Queries for schedules also fetch classes that started up to this long ago, because these classes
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
 * Whether a class is over. Once a live stream has begun, only the end of the stream counts, which can be hours before or after
 * the planned end. The server's `status` may be wrong in that case, because it may be based on the planned end.
 */
export const isClassOver = (
  { endTime, liveStreamEndTime, liveStreamStartTime, status }: ClassWithEndTime,
  now = Date.now() / 1000,
): boolean => {
  if (liveStreamEndTime != null) return true;
  // If the instructor's phone broke down, the stream never gets an end time. Without this limit, the class would be live forever.
  if (liveStreamStartTime != null) return liveStreamStartTime + MAX_CLASS_SECONDS <= now;
  return status === "AFTER" || (endTime != null && endTime <= now);
};
