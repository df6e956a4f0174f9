const MAX_HOURS = 10 * 24;

/** The whole hours that a text reads as. None and 0 are the same: the field is empty. */
export const parseHours = (text: string): number | null => Math.round(Number(text)) || null;

/** Why a window can't be so long. */
export const validateNoRefundHours = (hours: number | null): string | null => {
  if (hours === null) return "Hours is required";
  if (hours < 0) return "Hours must be positive";
  return hours > MAX_HOURS ? "Hours must be less than 10 days" : null;
};
