const MAX_HOURS = 10 * 24;

/** Parses the typed number of hours. Returns null if the field is empty or contains 0. */
export const parseHours = (text: string): number | null => Math.round(Number(text)) || null;

/** Returns why the number of hours is invalid, or null if it is valid. */
export const validateNoRefundHours = (hours: number | null): string | null => {
  if (hours === null) return "Hours is required";
  if (hours < 0) return "Hours must be positive";
  return hours > MAX_HOURS ? "Hours must be less than 10 days" : null;
};
