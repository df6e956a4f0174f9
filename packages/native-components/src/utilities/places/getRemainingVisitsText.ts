const UNLIMITED = -1;

/**
 * Returns how often a member can still visit a venue, as in "3 visits remaining this month". Everything after the number is the
 * `unit`. Returns null if the number is unknown.
 */
export const getRemainingVisitsText = (
  remainingVisits: number | null | undefined,
  unit: string,
): string | null => {
  if (remainingVisits == null) return null;
  return remainingVisits === UNLIMITED ? "Unlimited" : `${Math.max(0, remainingVisits)} ${unit}`;
};
