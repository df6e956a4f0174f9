import { DAY_END, type Hours } from "../hours";

const FIRST_HOUR = 7;

/** The time bar has a stop for midnight, for each hour from 7 to 19, and for the end of the day. */
export const STOP_COUNT = 15;

export const getHourAtBarPosition = (position: number): number => {
  const stop = Math.floor(position);
  if (stop < 1) return 0;
  return stop >= STOP_COUNT - 1 ? DAY_END : stop + FIRST_HOUR - 1;
};

/**
 * Returns the stop of the time bar for an hour. A link can contain an hour that has no stop, such as 5. The nearest end of the
 * bar is then used.
 */
export const getStopIndexForHour = (hour: number): number => {
  if (hour === DAY_END) return STOP_COUNT - 1;
  return Math.min(Math.max(hour - FIRST_HOUR + 1, 0), STOP_COUNT - 1);
};

export type RangeEnd = keyof Hours;

/** Returns which end of the time range is nearer to the touched hour. This is the end that the user drags. */
export const getNearerRangeEnd = (hour: number, { endTime, startTime }: Hours): RangeEnd =>
  Math.abs(hour - (startTime ?? 0)) > Math.abs(hour - (endTime ?? DAY_END)) ? "endTime" : "startTime";

/**
 * Returns the time range after one of its ends was dragged to `hour`. An end that would reach or pass the other one doesn't move.
 */
export const moveRangeEnd = (hours: Hours, end: RangeEnd, hour: number): Hours => {
  const isFree = end === "startTime" ? hour < (hours.endTime ?? DAY_END) : hour > (hours.startTime ?? 0);
  return isFree && hours[end] !== hour ? { ...hours, [end]: hour } : hours;
};
