import { DAY_END, type Hours } from "../hours";

const FIRST_HOUR = 7;

/** The number of hours on the time bar: midnight, each hour from 7 to 19, and the end of the day. */
export const STOP_COUNT = 15;

export const getHourAtBarPosition = (position: number): number => {
  const stop = Math.floor(position);
  if (stop < 1) return 0;
  return stop >= STOP_COUNT - 1 ? DAY_END : stop + FIRST_HOUR - 1;
};

/**
 * Returns the index of an hour on the time bar. A link can contain an hour that isn't on the bar, such as 5.
 * The nearest end of the bar is then used.
 */
export const getStopIndexForHour = (hour: number): number => {
  if (hour === DAY_END) return STOP_COUNT - 1;
  return Math.min(Math.max(hour - FIRST_HOUR + 1, 0), STOP_COUNT - 1);
};

export type RangeEnd = keyof Hours;

/** Returns which end of the time range is nearer to the touched hour. The user drags this end. */
export const getNearerRangeEnd = (hour: number, { endTime, startTime }: Hours): RangeEnd =>
  Math.abs(hour - (startTime ?? 0)) > Math.abs(hour - (endTime ?? DAY_END)) ? "endTime" : "startTime";

/**
 * Returns the time range after the user has dragged one end to `hour`. The end doesn't move if it would reach
 * or pass the other end.
 */
export const moveRangeEnd = (hours: Hours, end: RangeEnd, hour: number): Hours => {
  const isFree = end === "startTime" ? hour < (hours.endTime ?? DAY_END) : hour > (hours.startTime ?? 0);
  return isFree && hours[end] !== hour ? { ...hours, [end]: hour } : hours;
};
