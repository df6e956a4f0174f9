import dayjs from "dayjs";

/** Returns "Today", "Tomorrow", or the date in the given format. Both times are Unix seconds. */
export const getDayText = (time: number, now: number, format: string): string => {
  const [day, today] = [dayjs.unix(time), dayjs.unix(now)];
  if (day.isSame(today, "day")) return "Today";
  return day.isSame(today.add(1, "day"), "day") ? "Tomorrow" : day.format(format);
};
