import type { CardFieldHandle } from "@quorvale/device";
import { createContext, type RefObject } from "react";

/** Until a stored card is selected or a new one is to pay, nothing can be paid. */
export type PaymentMethodSelectionState = {
  /**
   * The card that is typed in, once the server has it: stored, by a purchase that failed, or sent to be stored without an
   * answer.
   */
  newCard: { id: string; isStored: boolean } | null;
  /** Whether the card field holds a complete, valid card. */
  newCardIsValid: boolean;
  /** The card field, while it is shown. */
  paymentSelectionRef: RefObject<CardFieldHandle | null> | null;
  /** The id of the stored card that pays, as long as no new one does. */
  selectedPaymentMethod: string | null;
  shouldSaveNewCard: boolean;
  /** Whether the paying card becomes the member's default. */
  shouldSetAsDefault: boolean;
  /** Whether the card pays that is typed in. */
  shouldUseNewPaymentMethod: boolean;
};

export const INITIAL_STATE: PaymentMethodSelectionState = {
  newCard: null,
  newCardIsValid: false,
  paymentSelectionRef: null,
  selectedPaymentMethod: null,
  shouldSaveNewCard: true,
  shouldSetAsDefault: false,
  shouldUseNewPaymentMethod: false,
};

type PaymentMethodSelectionContextValue = {
  changeSelection: (screenKey: string, changes: Partial<PaymentMethodSelectionState>) => void;
  /** Whether a payment is under way, on whichever screen. */
  isPaying: boolean;
  /** Runs a payment; none begins before the last one has ended, whatever screen it comes from. */
  pay: (startPayment: () => Promise<void>) => Promise<void>;
  removeSelection: (screenKey: string) => void;
  /** By the key of the screen's route. */
  selections: Readonly<Record<string, PaymentMethodSelectionState>>;
};

/** How the member wants to pay. Screens read it with `usePaymentMethodSelection`. */
export const PaymentMethodSelectionContext = createContext<PaymentMethodSelectionContextValue>({
  changeSelection: () => {},
  isPaying: false,
  pay: (startPayment) => startPayment(),
  removeSelection: () => {},
  selections: {},
});
