import { createContext } from "react";

type BookEventNoAuthContextValue = {
  classId: number | null;
  /** Leaves everything for the first screen, once the guest has an account. */
  goToExplore: () => void;
  goToLogin: () => void;
  onClose: () => void;
};

/** What the book button tells a guest's booking in its modal, whose screens take no properties. */
export const BookEventNoAuthContext = createContext<BookEventNoAuthContextValue>({
  classId: null,
  goToExplore: () => {},
  goToLogin: () => {},
  onClose: () => {},
});
