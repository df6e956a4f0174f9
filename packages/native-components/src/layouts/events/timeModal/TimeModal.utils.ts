import { DAY_END, type Hours } from "../hours";

const FIRST_HOUR = 7;

/** The bar has a stop for midnight, each hour from 7 to 19, and the end of the day. */
export const STOP_COUNT = 15;

export const getHourAtPosition = (position: number): number => {
  const stop = Math.floor(position);
  if (stop < 1) return 0;
  return stop >= STOP_COUNT - 1 ? DAY_END : stop + FIRST_HOUR - 1;
};

/** Returns the stop for an hour. Hours without a stop, as a link can contain, get the nearest end of the bar. */
export const getStopIndexForHour = (hour: number): number => {
  if (hour === DAY_END) return STOP_COUNT - 1;
  return Math.min(Math.max(hour - FIRST_HOUR + 1, 0), STOP_COUNT - 1);
};

export type RangeEnd = keyof Hours;

/** Returns which end of the range is nearer to the touched hour, and so will be dragged. */
export const getNearerEnd = (hour: number, { endTime, startTime }: Hours): RangeEnd =>
  Math.abs(hour - (startTime ?? 0)) > Math.abs(hour - (endTime ?? DAY_END)) ? "endTime" : "startTime";

/** Moves one end of the range. An end can't reach or pass the other one: it stays where it is instead. */
export const moveRangeEnd = (hours: Hours, end: RangeEnd, hour: number): Hours => {
  const isFree = end === "startTime" ? hour < (hours.endTime ?? DAY_END) : hour > (hours.startTime ?? 0);
  return isFree && hours[end] !== hour ? { ...hours, [end]: hour } : hours;
};
