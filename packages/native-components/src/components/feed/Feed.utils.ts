import type { FeedEntries } from "./Feed.operations";

type Entry = FeedEntries[number];

/**
 * Returns the end time of the latest class in the feed that is already over. The time is in Unix seconds, or
 * 0 if there is no such class.
 */
export const getLatestPastEndTime = (entries: FeedEntries, now: number): number =>
  Math.max(0, ...entries.map(({ share }) => share?.class?.endTime ?? 0).filter((endTime) => endTime <= now));

/** Makes a filter function that hides reported entries, and classes that members can no longer attend. */
export const generateIsEntryVisible =
  (latestPastEndTime: number) =>
  ({ isReported, share }: Entry): boolean => {
    if (isReported) return false;
    if (!share?.class) return true;
    const { endTime, isActive, isCancelled } = share.class;
    return isActive === true && !isCancelled && !(endTime !== null && endTime <= latestPastEndTime);
  };
