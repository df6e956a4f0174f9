import { type ClassChoice, DROP_IN } from "../Checkin.types";

/** Nobody checks in to a class that isn't on the list, such as one that was chosen some time ago. */
export const getShownChoice = (
  choice: ClassChoice | null,
  classes: readonly { readonly id: number }[],
): ClassChoice | null => (choice === DROP_IN || classes.some(({ id }) => id === choice) ? choice : null);

/** What a venue has left for the member this month. Nothing is said of what isn't known. */
export const getVisitsText = (remainingVisits: number | null | undefined): string | null => {
  if (remainingVisits == null) return null;
  return remainingVisits === -1 ? "Unlimited" : `${Math.max(0, remainingVisits)} visits remaining this month`;
};
