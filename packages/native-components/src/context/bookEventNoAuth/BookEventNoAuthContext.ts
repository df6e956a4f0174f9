import { createContext } from "react";

type BookEventNoAuthContextValue = {
  classId: number | null;
  /** Closes all screens and opens Explore, once the guest has an account. */
  goToExplore: () => void;
  goToLogin: () => void;
  onClose: () => void;
};

/**
 * Passes data from the book button to the steps of a guest's booking. The steps are screens inside a modal, which can't receive
 * props.
 */
export const BookEventNoAuthContext = createContext<BookEventNoAuthContextValue>({
  classId: null,
  goToExplore: () => {},
  goToLogin: () => {},
  onClose: () => {},
});
