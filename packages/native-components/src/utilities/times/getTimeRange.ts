import dayjs from "dayjs";

type TimeFilter = {
  /** The time that counts as the present, in Unix seconds. Defaults to the current minute. */
  readonly now?: number;
  /** The start of the chosen day, in Unix seconds. */
  readonly day: number;
  readonly isTimeOn: boolean;
  /** A single hour of the day, or the hours at which the range starts and ends. */
  readonly timeRange: readonly [number, number?];
};

const getFilterRange = ({ day, isTimeOn, timeRange: [first, last] }: Omit<TimeFilter, "now">) => {
  // Sets the hour on the clock. Adding hours to midnight would be wrong on the two days of the year when the clocks change.
  const getTime = (hour: number, minute = 0) => dayjs.unix(day).hour(hour).minute(minute).unix();
  // The API includes the end of the range, and a class at midnight belongs to the next day.
  const dayEnd = getTime(24) - 1;
  if (!isTimeOn) return { start: day, end: dayEnd };
  const end = last === undefined ? getTime(first, 59) : getTime(last);
  return { start: getTime(first), end: Math.min(end, dayEnd) };
};

/** Returns the range in which classes have to start, in Unix seconds. The range never starts in the past. */
export const getTimeRange = ({
  now = dayjs().startOf("minute").unix(),
  ...filter
}: TimeFilter): { start: number; end: number } => {
  const { start, end } = getFilterRange(filter);
  return { start: Math.max(start, now), end };
};
