import dayjs from "dayjs";

/** Returns the first and the last second of the month that contains `time`. All times are in Unix seconds. */
export const getMonthRange = (time: number): { start: number; end: number } => {
  const month = dayjs.unix(time);
  return { start: month.startOf("month").unix(), end: month.endOf("month").unix() };
};
