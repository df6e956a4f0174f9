import { type ClassChoice, DROP_IN } from "../Checkin.types";

/**
 * Returns the choice if it is still available, otherwise null. The chosen class may have left the list in the
 * meantime.
 */
export const getAvailableChoice = (
  choice: ClassChoice | null,
  classes: readonly { readonly id: number }[],
): ClassChoice | null => (choice === DROP_IN || classes.some(({ id }) => id === choice) ? choice : null);
