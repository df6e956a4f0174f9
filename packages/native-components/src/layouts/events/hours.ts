/** The hours of the day, from 0 to 24, between which a class must start. */
export type Hours = { readonly endTime?: number | null; readonly startTime?: number | null };

export const DAY_END = 24;

/**
 * Replaces a missing or invalid start with 0, and a missing or invalid end with 24. A link can contain any
 * number.
 */
export const normalizeHours = ({ endTime, startTime }: Hours): { end: number; start: number } => ({
  end: endTime != null && endTime >= 1 && endTime <= DAY_END ? endTime : DAY_END,
  start: startTime != null && startTime >= 0 && startTime < DAY_END ? startTime : 0,
});

export const formatHour = (hour: number, minutes: string): string =>
  hour === DAY_END ? "11:59pm" : `${hour % 12 || 12}${minutes}${hour < 12 ? "am" : "pm"}`;

/** Returns text such as "7am - 8pm" or, if `minutes` is ":00", "7:00am - 8:00pm". */
export const formatHourRange = (hours: Hours, minutes = ""): string => {
  const { end, start } = normalizeHours(hours);
  return `${formatHour(start, minutes)} - ${formatHour(end, minutes)}`;
};
