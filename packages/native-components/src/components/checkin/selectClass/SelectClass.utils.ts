/** What a venue has left for the member this month. Nothing is said of what isn't known. */
export const getVisitsText = (remainingVisits: number | null | undefined): string | null => {
  if (remainingVisits == null) return null;
  return remainingVisits === -1 ? "Unlimited" : `${Math.max(0, remainingVisits)} visits remaining this month`;
};
