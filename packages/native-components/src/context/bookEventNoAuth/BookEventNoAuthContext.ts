import { createContext } from "react";

type BookEventNoAuthContextValue = {
  classId: number | null;
  /** Called when the guest has created an account. Closes all screens and opens Explore. */
  goToExplore: () => void;
  goToLogin: () => void;
  onClose: () => void;
  /** The navigation object of the screen with the book button. The guest's entries are kept with it. */
  screenNavigation: object;
};

/**
 * The data that the book button passes to the steps of a guest's booking. These steps are screens inside a
 * modal. They can't receive props, so they read this context.
 */
export const BookEventNoAuthContext = createContext<BookEventNoAuthContextValue>({
  classId: null,
  goToExplore: () => {},
  goToLogin: () => {},
  onClose: () => {},
  screenNavigation: {},
});
