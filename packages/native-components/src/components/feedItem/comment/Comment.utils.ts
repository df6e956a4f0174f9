import dayjs from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

dayjs.extend(relativeTime);

/**
 * Returns a text such as "5 minutes ago". The server's clock may be ahead of the phone's, so a time in the future counts as now.
 * Otherwise, the text could be "in a few seconds".
 */
export const formatTime = ({ createdTime }: { createdTime: number }): string => {
  const now = dayjs();
  return dayjs.unix(Math.min(createdTime, now.unix())).from(now);
};
