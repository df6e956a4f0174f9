import type { FeedEntries } from "./Feed.operations";

type Entry = FeedEntries[number];

/** When the latest of the shared classes that are over ended, in Unix seconds. */
export const getLatestClassEndTime = (entries: FeedEntries, now: number): number =>
  Math.max(0, ...entries.map(({ share }) => share?.class?.endTime ?? 0).filter((endTime) => endTime <= now));

/** Reported entries are for nobody, and a shared class only as long as one can still go there. */
export const generateIsEntryVisible =
  (latestClassEndTime: number) =>
  ({ isReported, share }: Entry): boolean => {
    if (isReported) return false;
    if (!share?.class) return true;
    const { endTime, isActive, isCancelled } = share.class;
    return isActive === true && !isCancelled && !(endTime !== null && endTime <= latestClassEndTime);
  };
