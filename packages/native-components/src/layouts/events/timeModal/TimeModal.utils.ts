import { DAY_END, type Hours } from "../hours";

const FIRST_HOUR = 7;

/** Midnight, each hour from 7 to 19, and the end of the day. */
export const STOP_COUNT = 15;

export const getHourAtPosition = (position: number): number => {
  const stop = Math.floor(position);
  if (stop < 1) return 0;
  return stop >= STOP_COUNT - 1 ? DAY_END : stop + FIRST_HOUR - 1;
};

/** A link may bring hours between the stops, which then stand at the nearest end of the bar. */
export const getHourStop = (hour: number): number => {
  if (hour === DAY_END) return STOP_COUNT - 1;
  return Math.min(Math.max(hour - FIRST_HOUR + 1, 0), STOP_COUNT - 1);
};

export type RangeEnd = keyof Hours;

/** The end of the range that a finger takes hold of: the nearer one. */
export const getNearerEnd = (hour: number, { endTime, startTime }: Hours): RangeEnd =>
  Math.abs(hour - (startTime ?? 0)) > Math.abs(hour - (endTime ?? DAY_END)) ? "endTime" : "startTime";

/** The two ends never meet: one that is dragged past the other stays where it is. */
export const moveRangeEnd = (hours: Hours, end: RangeEnd, hour: number): Hours => {
  const isFree = end === "startTime" ? hour < (hours.endTime ?? DAY_END) : hour > (hours.startTime ?? 0);
  return isFree && hours[end] !== hour ? { ...hours, [end]: hour } : hours;
};
