import type { FeedEntries } from "./Feed.operations";

type Entry = FeedEntries[number];

/** Returns when the last of the past classes that members have shared in the feed ended, in Unix seconds. 0 if there are none. */
export const getLatestPastEndTime = (entries: FeedEntries, now: number): number =>
  Math.max(0, ...entries.map(({ share }) => share?.class?.endTime ?? 0).filter((endTime) => endTime <= now));

/** Makes a filter function that hides reported entries, and entries that share a class which members can no longer attend. */
export const generateIsEntryVisible =
  (latestPastEndTime: number) =>
  ({ isReported, share }: Entry): boolean => {
    if (isReported) return false;
    if (!share?.class) return true;
    const { endTime, isActive, isCancelled } = share.class;
    return isActive === true && !isCancelled && !(endTime !== null && endTime <= latestPastEndTime);
  };
