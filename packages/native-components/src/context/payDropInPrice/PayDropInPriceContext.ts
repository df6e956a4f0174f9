import type { ErrorLike } from "@apollo/client";
import { createContext } from "react";

type PayDropInPriceContextValue = {
  classId: number | null;
  onClose: () => void;
  onPurchased: () => void;
  onRejected: (error: ErrorLike) => void;
};

/**
 * Passes data from the book button to the payment for a single class. A context is necessary because the payment is a screen
 * inside a modal, which can't receive props.
 */
export const PayDropInPriceContext = createContext<PayDropInPriceContextValue>({
  classId: null,
  onClose: () => {},
  onPurchased: () => {},
  onRejected: () => {},
});
