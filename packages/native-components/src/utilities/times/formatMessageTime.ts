import dayjs from "dayjs";

const DAYS: Record<string, string> = { "-1": "[Yesterday]", "0": "[Today]", "1": "[Tomorrow]" };

/** "Today at 3:07pm", "Mon at 11:00am", and "March 5, 21 at 3:07pm" from a week on. `today` is the start of the day. */
export const formatMessageTime = (time: number, today: number): string => {
  const date = dayjs.unix(time);
  const days = date.startOf("day").diff(dayjs.unix(today), "day");
  const day = DAYS[days] ?? (Math.abs(days) < 7 ? "ddd" : "MMMM D, YY");
  return date.format(`${day} [at] h:mma`);
};
