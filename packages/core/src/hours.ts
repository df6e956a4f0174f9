import dayjs from "dayjs";
import { getDayText } from "./days";

/**
 * A period in which a venue is open, on a 24-hour clock. If it closes earlier than it opens, it closes on the
 * next day.
 */
export type HoursSlot = {
  readonly openHours: number;
  readonly openMinutes?: number | null;
  readonly closeHours: number;
  readonly closeMinutes?: number | null;
};

type ReceivedSlot = { readonly [Field in keyof HoursSlot]?: number | null };
type ReceivedSlots = readonly ReceivedSlot[] | null | undefined;

const weekdayFields = [
  "sundayHours",
  "mondayHours",
  "tuesdayHours",
  "wednesdayHours",
  "thursdayHours",
  "fridayHours",
  "saturdayHours",
] as const;

export type BusinessHours = { readonly isAlwaysOpen?: boolean | null } & {
  readonly [Weekday in (typeof weekdayFields)[number]]?: ReceivedSlots;
};

const isCompleteSlot = (slot: ReceivedSlot): slot is HoursSlot =>
  typeof slot.openHours === "number" && typeof slot.closeHours === "number";

/**
 * Formats the minutes of a time with two digits, such as "05". Returns "" for a full hour, because "9am" has
 * no minutes.
 */
export const formatMinutes = (minutes: number | null | undefined): string =>
  minutes ? String(minutes).padStart(2, "0") : "";

/** Formats a time of the day, such as "6am" or "9:30pm". Midnight can be hour 0 or 24. */
export const time = (hours: number, minutes?: number | null): string => {
  const minutesText = formatMinutes(minutes);
  return `${hours % 12 || 12}${minutesText && `:${minutesText}`}${hours % 24 < 12 ? "am" : "pm"}`;
};

export const timeRange = ({ openHours, openMinutes, closeHours, closeMinutes }: HoursSlot): string =>
  `${time(openHours, openMinutes)}-${time(closeHours, closeMinutes)}`;

export const businessHours = ({ hours }: { hours?: ReceivedSlots }): string =>
  (hours ?? []).filter(isCompleteSlot).map(timeRange).join(", ");

type Opening = { readonly start: dayjs.Dayjs; readonly end: dayjs.Dayjs };

/** Returns the opening hours that begin on the given day, in chronological order. */
const getOpenings = (hours: BusinessHours, day: dayjs.Dayjs): Opening[] => {
  const field = weekdayFields[day.day()];
  const slots = (field && hours[field]) ?? [];
  return slots
    .filter(isCompleteSlot)
    .map(({ openHours, openMinutes, closeHours, closeMinutes }) => {
      const start = day.hour(openHours).minute(openMinutes ?? 0);
      const end = day.hour(closeHours).minute(closeMinutes ?? 0);
      return { start, end: end.isBefore(start) ? end.add(1, "day") : end };
    })
    .sort((a, b) => a.start.diff(b.start) || a.end.diff(b.end));
};

const formatClockTime = (moment: dayjs.Dayjs): string => time(moment.hour(), moment.minute());

/**
 * Returns text such as "Open until 5pm" or "Closed until 9am Monday". Uses the time on the device's clock.
 */
export const getGymOpenClosedText = ({ businessHours }: { businessHours?: BusinessHours | null }): string => {
  if (businessHours?.isAlwaysOpen) return "Always Open";
  if (!businessHours) return "No available hours";

  const now = dayjs();
  const today = now.startOf("day");
  const yesterdayOpenings = getOpenings(businessHours, today.subtract(1, "day"));
  const current = [...yesterdayOpenings, ...getOpenings(businessHours, today)].find(
    ({ start, end }) => !now.isBefore(start) && now.isBefore(end),
  );
  if (current) return `Open until ${formatClockTime(current.end)}`;

  // The loop ends on the same weekday of the next week, because some venues only open on one day a week.
  for (let days = 0; days <= 7; days += 1) {
    const next = getOpenings(businessHours, today.add(days, "day")).find(({ start }) => now.isBefore(start));
    if (next)
      return `Closed until ${formatClockTime(next.start)}${days > 0 ? next.start.format(" dddd") : ""}`;
  }
  return "No available hours";
};

/** Returns the day of a class: "Today", "Tomorrow" or its date. */
export const classTime = (seconds: number): string => getDayText(seconds, dayjs().unix(), "MM/DD/YYYY");
