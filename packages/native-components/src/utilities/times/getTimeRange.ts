import dayjs from "dayjs";

type TimeFilter = {
  /** The current time, in Unix seconds. Defaults to the start of the current minute. */
  readonly now?: number;
  /** The start of the chosen day, in Unix seconds. */
  readonly day: number;
  readonly isTimeOn: boolean;
  /** Either a single hour of the day, or the hours at which the range starts and ends. */
  readonly timeRange: readonly [number, number?];
};

const getFilterRange = ({ day, isTimeOn, timeRange: [first, last] }: Omit<TimeFilter, "now">) => {
  // Sets the hour instead of adding hours to midnight. The sum would be wrong on the days when the clocks
  // change.
  const getUnixTime = (hour: number, minute = 0) => dayjs.unix(day).hour(hour).minute(minute).unix();
  // The range ends one second before midnight. The API includes the end of the range, but a class at midnight
  // belongs to the next day.
  const dayEnd = getUnixTime(24) - 1;
  if (!isTimeOn) return { start: day, end: dayEnd };
  const end = last === undefined ? getUnixTime(first, 59) : getUnixTime(last);
  return { start: getUnixTime(first), end: Math.min(end, dayEnd) };
};

/**
 * Converts a class filter to a time range in Unix seconds. A class matches the filter if it starts within
 * this range. The range never starts in the past.
 */
export const getTimeRange = ({
  now = dayjs().startOf("minute").unix(),
  ...filter
}: TimeFilter): { start: number; end: number } => {
  const { start, end } = getFilterRange(filter);
  return { start: Math.max(start, now), end };
};
