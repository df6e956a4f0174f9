import dayjs from "dayjs";

/** The calendar month around a time, from its first to its last second, all in Unix seconds. */
export const getMonthRange = (time: number): { start: number; end: number } => {
  const month = dayjs.unix(time);
  return { start: month.startOf("month").unix(), end: month.endOf("month").unix() };
};
