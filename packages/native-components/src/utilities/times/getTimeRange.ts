import dayjs from "dayjs";

type TimeFilter = {
  /** The minute that counts as the present, where it isn't to be taken anew. */
  readonly now?: number;
  /** The start of the chosen day. */
  readonly day: number;
  readonly isTimeOn: boolean;
  /** One hour of the day, or the first and the last. */
  readonly timeRange: readonly [number, number?];
};

const getFilterRange = ({ day, isTimeOn, timeRange: [first, last] }: Omit<TimeFilter, "now">) => {
  // By the clock, which on two days of the year doesn't show the hours since midnight.
  const getTime = (hour: number, minute = 0) => dayjs.unix(day).hour(hour).minute(minute).unix();
  // The API counts the last second in, and a class at midnight belongs to the next day.
  const dayEnd = getTime(24) - 1;
  if (!isTimeOn) return { start: day, end: dayEnd };
  const end = last === undefined ? getTime(first, 59) : getTime(last);
  return { start: getTime(first), end: Math.min(end, dayEnd) };
};

/** The window of time in which classes have to start, all in Unix seconds. What is over is left out. */
export const getTimeRange = ({
  now = dayjs().startOf("minute").unix(),
  ...filter
}: TimeFilter): { start: number; end: number } => {
  const { start, end } = getFilterRange(filter);
  return { start: Math.max(start, now), end };
};
