/**
 * Turns the start and end of a recording, both in seconds, into a clock-like text, or into null if
 * either is missing.
 */
type Span = { readonly startTime?: number | null; readonly endTime?: number | null };

const padTwoDigits = (value: number): string => String(value).padStart(2, "0");

/** Returns the length of a recording, such as "5:03" or "1:05:09". */
export const getDuration = ({ startTime, endTime }: Span): string | null => {
  if (startTime == null || endTime == null) return null;
  // An end before the start counts as a length of zero, shown as "0:00".
  const length = Math.max(Math.floor(endTime - startTime), 0);
  const hours = Math.floor(length / 3600);
  // 3909 seconds are 65 full minutes, of which 5 remain after the hour.
  const minutes = Math.floor(length / 60) % 60;
  const seconds = padTwoDigits(length % 60);
  return hours > 0 ? `${hours}:${padTwoDigits(minutes)}:${seconds}` : `${minutes}:${seconds}`;
};
