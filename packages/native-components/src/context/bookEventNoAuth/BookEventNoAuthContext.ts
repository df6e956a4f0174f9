import { createContext } from "react";

type BookEventNoAuthContextValue = {
  classId: number | null;
  /** Called when the guest has created an account. Closes all screens and opens Explore. */
  goToExplore: () => void;
  goToLogin: () => void;
  onClose: () => void;
};

/**
 * Passes data from the book button to the steps of a guest's booking. A context is necessary because the steps are screens inside
 * a modal, which can't receive props.
 */
export const BookEventNoAuthContext = createContext<BookEventNoAuthContextValue>({
  classId: null,
  goToExplore: () => {},
  goToLogin: () => {},
  onClose: () => {},
});
