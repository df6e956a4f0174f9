import { type ClassChoice, DROP_IN } from "../Checkin.types";

/** Nobody checks in to a class that isn't on the list, such as one that was chosen some time ago. */
export const getAvailableChoice = (
  choice: ClassChoice | null,
  classes: readonly { readonly id: number }[],
): ClassChoice | null => (choice === DROP_IN || classes.some(({ id }) => id === choice) ? choice : null);
