import dayjs from "dayjs";

const HOUR = 3600;
const MINUTE = 60;

type TimeFilter = {
  /** The minute that counts as the present, where it isn't to be taken anew. */
  readonly now?: number;
  /** The start of the chosen day. */
  readonly day: number;
  readonly isTimeOn: boolean;
  /** One hour of the day, or the first and the last. */
  readonly timeRange: readonly [number, number?];
};

const getWindow = ({ day, isTimeOn, timeRange: [first, last] }: Omit<TimeFilter, "now">) => {
  if (!isTimeOn) return { start: day, end: day + 24 * HOUR };
  const end = last === undefined ? (first + 1) * HOUR - MINUTE : last * HOUR;
  return { start: day + first * HOUR, end: day + end };
};

/** The window of time in which classes have to start, all in Unix seconds. What is over is left out. */
export const getTimeRange = ({
  now = dayjs().startOf("minute").unix(),
  ...filter
}: TimeFilter): { start: number; end: number } => {
  const { start, end } = getWindow(filter);
  return { start: Math.max(start, now), end };
};
