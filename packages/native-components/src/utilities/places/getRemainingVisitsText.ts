const UNLIMITED = -1;

/**
 * Returns a text such as "3 visits remaining this month". `unit` is everything after the number. Returns null
 * if the number is unknown.
 */
export const getRemainingVisitsText = (
  remainingVisits: number | null | undefined,
  unit: string,
): string | null => {
  if (remainingVisits == null) return null;
  return remainingVisits === UNLIMITED ? "Unlimited" : `${Math.max(0, remainingVisits)} ${unit}`;
};
