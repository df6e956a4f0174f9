import dayjs from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

dayjs.extend(relativeTime);

/**
 * Formats the age of a comment, such as "5 minutes ago". The server's clock may be ahead of the phone's, so a time in the future
 * counts as now. Otherwise, a new comment could be from "in a few seconds".
 */
export const formatTime = ({ createdTime }: { createdTime: number }): string => {
  const now = dayjs();
  return dayjs.unix(Math.min(createdTime, now.unix())).from(now);
};
