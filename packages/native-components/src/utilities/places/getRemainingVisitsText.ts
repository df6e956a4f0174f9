const UNLIMITED = -1;

/** Says how often a member can still visit a venue, as in "3 visits remaining this month". Returns null if that is unknown. */
export const getRemainingVisitsText = (
  remainingVisits: number | null | undefined,
  unit: string,
): string | null => {
  if (remainingVisits == null) return null;
  return remainingVisits === UNLIMITED ? "Unlimited" : `${Math.max(0, remainingVisits)} ${unit}`;
};
