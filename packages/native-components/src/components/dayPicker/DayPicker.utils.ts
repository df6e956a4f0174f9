import { getDayText } from "@quorvale/core/src/days";
import dayjs from "dayjs";

const DAY_COUNT = 7;

type DayOption = {
  readonly label: string;
  /** Start of the day in Unix seconds. */
  readonly unix: number;
};

/**
 * Returns the start of the selected day in Unix seconds, or of today if that day is over. Otherwise a screen
 * that was left open overnight would show an empty list.
 */
export const getSelectedDay = (selectedDate: number | null | undefined, today: number): number =>
  Math.max(selectedDate ?? today, today);

/**
 * Returns today and the following days. Each day starts at midnight, even after a change to daylight saving
 * time.
 */
export const getDayOptions = (today: number): readonly DayOption[] =>
  Array.from({ length: DAY_COUNT }, (_, daysAhead) => {
    const day = dayjs.unix(today).add(daysAhead, "day");
    return { label: `${getDayText(day.unix(), today, "dddd")}, ${day.format("MMM D")}`, unix: day.unix() };
  });
