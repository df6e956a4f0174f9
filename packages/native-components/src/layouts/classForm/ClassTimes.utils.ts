import dayjs from "dayjs";
import type { RepeatRule } from "../../routes";

/** The weekdays in the order of `Date.getDay()`, where Sunday is 0. */
export const WEEKDAYS = [
  "SUNDAY",
  "MONDAY",
  "TUESDAY",
  "WEDNESDAY",
  "THURSDAY",
  "FRIDAY",
  "SATURDAY",
] as const satisfies readonly RepeatRule["day"][];

export const dayToString = ({ dayIndex }: { dayIndex: number }): RepeatRule["day"] | undefined =>
  WEEKDAYS[dayIndex];

export const formatWeekday = (day: string): string => `${day.charAt(0)}${day.slice(1).toLowerCase()}`;

/**
 * Parses the time of a repeat rule, such as "18:30". Any date works, unless daylight saving time starts or
 * ends on it.
 */
export const parseRuleTime = (time: string): dayjs.Dayjs => dayjs(`2000-01-01T${time}`);

type Rule = { readonly day?: string | null; readonly time?: string | null };

/** Formats a repeat rule, for example as "Wednesday at 6:30 pm". */
export const formatRepeatRule = ({ day, time }: Rule, separator = " at "): string =>
  [day && formatWeekday(day), time && parseRuleTime(time).format("h:mm a")].filter(Boolean).join(separator);

type DateFields = Readonly<Record<"day" | "month" | "year", string>>;
export type TimeFields = Readonly<Record<"hours" | "minutes", string>> & { readonly isAm: boolean };

export const getDateFields = (startTime: number): DateFields => {
  const start = dayjs.unix(startTime);
  return { day: start.format("DD"), month: start.format("MM"), year: start.format("YYYY") };
};

export const getTimeFields = (startTime: number): TimeFields => {
  const start = dayjs.unix(startTime);
  return { hours: start.format("hh"), isAm: start.hour() < 12, minutes: start.format("mm") };
};

/** Converts an hour with AM or PM to an hour from 0 to 23. */
const getHourOfDay = ({ hours, isAm }: Pick<TimeFields, "hours" | "isAm">): number =>
  (Number(hours) % 12) + (isAm ? 0 : 12);

const isNumberInRange = (text: string, from: number, to: number): boolean =>
  text !== "" && Number(text) >= from && Number(text) <= to;

export const MAX_YEARS_AHEAD = 2;

/**
 * Returns the end of the last day on which a class can be scheduled, in Unix seconds. The limit catches
 * mistyped years, because the form doesn't show the year.
 */
export const getLatestStart = (): number => dayjs().add(MAX_YEARS_AHEAD, "years").endOf("day").unix();

/**
 * Moves the start time to another date, at the same time of day. Returns null if the date doesn't exist, or if
 * its year is mistyped, as in "0206".
 */
export const getStartOnDate = (startTime: number, { day, month, year }: DateFields): number | null => {
  const date = new Date(startTime * 1000);
  date.setFullYear(Number(year), Number(month) - 1, Number(day));
  const isValidDate =
    Number(year) >= 1970 &&
    year.length === 4 &&
    date.getMonth() === Number(month) - 1 &&
    date.getDate() === Number(day);
  return isValidDate ? date.getTime() / 1000 : null;
};

/** Moves the start time to another time of the same day. Returns null if that time doesn't exist. */
export const getStartAtTime = (startTime: number, { hours, isAm, minutes }: TimeFields): number | null => {
  if (!isNumberInRange(hours, 1, 12) || !isNumberInRange(minutes, 0, 59)) return null;
  return new Date(startTime * 1000).setHours(getHourOfDay({ hours, isAm }), Number(minutes)) / 1000;
};
