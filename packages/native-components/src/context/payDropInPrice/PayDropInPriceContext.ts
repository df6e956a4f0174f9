import type { ErrorLike } from "@apollo/client";
import { createContext } from "react";

type PayDropInPriceContextValue = {
  classId: number | null;
  onClose: () => void;
  /** The place is bought. */
  onPurchased: () => void;
  onRejected: (error: ErrorLike) => void;
};

/** What the book button tells the purchase in its modal, whose screens take no properties. */
export const PayDropInPriceContext = createContext<PayDropInPriceContextValue>({
  classId: null,
  onClose: () => {},
  onPurchased: () => {},
  onRejected: () => {},
});
