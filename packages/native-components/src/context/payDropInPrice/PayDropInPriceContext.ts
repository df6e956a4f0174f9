import type { ErrorLike } from "@apollo/client";
import { createContext } from "react";

type PayDropInPriceContextValue = {
  classId: number | null;
  onBooked: () => void;
  onClose: () => void;
  onRejected: (error: ErrorLike) => void;
};

/**
 * The data that the book button passes to the payment for a single class. The payment is a screen inside a
 * modal. It can't receive props, so it reads this context.
 */
export const PayDropInPriceContext = createContext<PayDropInPriceContextValue>({
  classId: null,
  onBooked: () => {},
  onClose: () => {},
  onRejected: () => {},
});
