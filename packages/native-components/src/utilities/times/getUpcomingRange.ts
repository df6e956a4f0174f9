import dayjs from "dayjs";

const HOUR = 3600;

/** Returns the range from `hoursAgo` hours before now to the end of a later day, in Unix seconds. */
export const getUpcomingRange = ({
  days,
  hoursAgo,
  now,
}: {
  days: number;
  hoursAgo: number;
  now: number;
}) => ({
  start: now - hoursAgo * HOUR,
  end: dayjs.unix(now).add(days, "day").endOf("day").unix(),
});
