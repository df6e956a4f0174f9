const UNLIMITED = -1;

/** What a member has left at a venue, such as "3 visits remaining this month". Nothing is said of what isn't known. */
export const getRemainingVisitsText = (
  remainingVisits: number | null | undefined,
  unit: string,
): string | null => {
  if (remainingVisits == null) return null;
  return remainingVisits === UNLIMITED ? "Unlimited" : `${Math.max(0, remainingVisits)} ${unit}`;
};
