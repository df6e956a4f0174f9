import { type ClassChoice, DROP_IN } from "../Checkin.types";

/** Returns the choice if it is still available, otherwise null. A class that was chosen some time ago may have left the list. */
export const getAvailableChoice = (
  choice: ClassChoice | null,
  classes: readonly { readonly id: number }[],
): ClassChoice | null => (choice === DROP_IN || classes.some(({ id }) => id === choice) ? choice : null);
