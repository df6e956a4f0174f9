import dayjs from "dayjs";

const HOUR = 3600;

/** From some hours ago to the end of a later day, all in Unix seconds. */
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
