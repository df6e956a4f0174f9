import type { CardFieldHandle } from "@quorvale/device";
import { createContext, type RefObject } from "react";

/**
 * What the member has chosen on a payment screen. To pay, they have to select a stored card, or enter a new
 * one in the card field.
 */
export type PaymentMethodSelectionState = {
  /**
   * The card in the card field, if the server may have stored it during an earlier payment attempt. Otherwise
   * null. `isStored` is false if the request to store the card got no response.
   */
  newCard: { id: string; isStored: boolean } | null;
  /** Whether the card field holds a complete, valid card. */
  newCardIsValid: boolean;
  /** A ref to the card field. Null until `PaymentMethodSelection` has mounted. */
  paymentSelectionRef: RefObject<CardFieldHandle | null> | null;
  /** The id of the selected stored card. Ignored while `shouldUseNewPaymentMethod` is true. */
  selectedPaymentMethod: string | null;
  shouldSaveNewCard: boolean;
  /** Whether to make the selected or new card the member's default card. */
  shouldSetAsDefault: boolean;
  /** Whether to pay with the card in the card field. */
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
  /** Whether a payment is pending on any screen. */
  isPaying: boolean;
  /** Runs a payment. Does nothing while another one is pending, even on another screen. */
  pay: (startPayment: () => Promise<void>) => Promise<void>;
  removeSelection: (screenKey: string) => void;
  /** What the member has chosen on each screen, by the `key` of the screen's route. */
  selections: Readonly<Record<string, PaymentMethodSelectionState>>;
};

/** How the member wants to pay. Use `usePaymentMethodSelection` to read it. */
export const PaymentMethodSelectionContext = createContext<PaymentMethodSelectionContextValue>({
  changeSelection: () => {},
  isPaying: false,
  pay: (startPayment) => startPayment(),
  removeSelection: () => {},
  selections: {},
});
