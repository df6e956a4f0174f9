import { getDayText } from "@quorvale/core/src/days";
import dayjs from "dayjs";

const DAY_COUNT = 7;

type DayOption = {
  readonly label: string;
  /** Its start in Unix seconds. */
  readonly unix: number;
};

/**
 * The start of the chosen day in Unix seconds. One that is over counts as today, or a screen left open overnight would
 * show nothing in the morning.
 */
export const getSelectedDay = (selectedDate: number | null | undefined, today: number): number =>
  Math.max(selectedDate ?? today, today);

/** Today and the days after it. Each begins at its own midnight, also when the clocks change. */
export const getDayOptions = (today: number): readonly DayOption[] =>
  Array.from({ length: DAY_COUNT }, (_, daysAhead) => {
    const day = dayjs.unix(today).add(daysAhead, "day");
    return { label: `${getDayText(day.unix(), today, "dddd")}, ${day.format("MMM D")}`, unix: day.unix() };
  });
