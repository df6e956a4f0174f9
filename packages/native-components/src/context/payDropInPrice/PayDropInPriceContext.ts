import { createContext } from "react";

type PayDropInPriceContextValue = {
  classId: number | null;
  onClose: () => void;
  /** The place is bought. */
  onPurchased: () => void;
};

/** What the book button tells the purchase in its modal, whose screens take no properties. */
export const PayDropInPriceContext = createContext<PayDropInPriceContextValue>({
  classId: null,
  onClose: () => {},
  onPurchased: () => {},
});
