import dayjs from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

dayjs.extend(relativeTime);

/**
 * Formats the age of a comment, such as "5 minutes ago". A time in the future counts as now, because the
 * server's clock may be ahead of the phone's.
 */
export const formatTime = ({ createdTime }: { createdTime: number }): string => {
  const now = dayjs();
  return dayjs.unix(Math.min(createdTime, now.unix())).from(now);
};
