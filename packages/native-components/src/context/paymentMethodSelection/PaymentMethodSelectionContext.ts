import type { CardFieldHandle } from "@quorvale/device";
import { createContext, createRef, type RefObject } from "react";

export type PaymentMethodSelectionState = {
  /** The id of the stored card that pays; null when there is none. */
  selectedPaymentMethod: string | null;
  /** Whether a card is typed in although there are stored ones. */
  shouldUseNewPaymentMethod: boolean;
  shouldSaveNewCard: boolean;
  /** Whether the paying card becomes the member's default. */
  shouldSetAsDefault: boolean;
  /** Whether the card field holds a complete, valid card. */
  newCardIsValid: boolean;
};

export const INITIAL_STATE: PaymentMethodSelectionState = {
  newCardIsValid: false,
  selectedPaymentMethod: null,
  shouldSaveNewCard: true,
  shouldSetAsDefault: false,
  shouldUseNewPaymentMethod: false,
};

export type PaymentMethodSelectionContextValue = PaymentMethodSelectionState & {
  /** Whether a payment is under way, on whichever screen. */
  isPaying: boolean;
  /** Runs a payment; none begins before the last one has ended, even when its screen is closed and opened again. */
  pay: (payment: () => Promise<void>) => Promise<void>;
  /** The card field that is shown, if any. */
  paymentSelectionRef: RefObject<CardFieldHandle | null>;
  resetPaymentMethodSelections: () => void;
  setNewCardIsValid: (newCardIsValid: boolean) => void;
  setSelectedPaymentMethod: (paymentMethodId: string | null) => void;
  setShouldSaveNewCard: (shouldSaveNewCard: boolean) => void;
  setShouldSetAsDefault: (shouldSetAsDefault: boolean) => void;
  setShouldUseNewPaymentMethod: (shouldUseNewPaymentMethod: boolean) => void;
};

const doNothing = () => {};

/** How the member wants to pay. `PaymentMethodSelection` writes it and `PaymentMethodSubmit` pays with it. */
export const PaymentMethodSelectionContext = createContext<PaymentMethodSelectionContextValue>({
  ...INITIAL_STATE,
  isPaying: false,
  pay: (payment) => payment(),
  paymentSelectionRef: createRef(),
  resetPaymentMethodSelections: doNothing,
  setNewCardIsValid: doNothing,
  setSelectedPaymentMethod: doNothing,
  setShouldSaveNewCard: doNothing,
  setShouldSetAsDefault: doNothing,
  setShouldUseNewPaymentMethod: doNothing,
});
