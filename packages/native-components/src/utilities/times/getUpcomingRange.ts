import dayjs from "dayjs";

const SECONDS_PER_HOUR = 3600;

/**
 * Returns a time range in Unix seconds. It starts `hoursAgo` hours before now, and ends at the end of the day
 * that is `days` days from now.
 */
export const getUpcomingRange = ({
  days,
  hoursAgo,
  now,
}: {
  days: number;
  hoursAgo: number;
  now: number;
}) => ({
  start: now - hoursAgo * SECONDS_PER_HOUR,
  end: dayjs.unix(now).add(days, "day").endOf("day").unix(),
});
