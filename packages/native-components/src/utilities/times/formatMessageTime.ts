import dayjs from "dayjs";

const DAYS: Record<string, string> = { "-1": "[Yesterday]", "0": "[Today]", "1": "[Tomorrow]" };

/**
 * Returns a text such as "Today at 3:07pm" or "Mon at 11:00am". If the date is a week or more away, the text
 * looks like "March 5, 21 at 3:07pm". `today` is the start of the current day.
 */
export const formatMessageTime = (time: number, today: number): string => {
  const date = dayjs.unix(time);
  const days = date.startOf("day").diff(dayjs.unix(today), "day");
  const day = DAYS[days] ?? (Math.abs(days) < 7 ? "ddd" : "MMMM D, YY");
  return date.format(`${day} [at] h:mma`);
};
