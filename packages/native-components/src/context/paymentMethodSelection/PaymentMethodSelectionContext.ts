import type { CardFieldHandle } from "@quorvale/device";
import { createContext, type RefObject } from "react";

/** The member's choices on a screen with a payment. The member can't pay until a stored card or the new one is selected. */
export type PaymentMethodSelectionState = {
  /**
   * The card in the card field, if the server may already have stored it. Either the purchase failed after the card was stored,
   * or the request to store it got no response.
   */
  newCard: { id: string; isStored: boolean } | null;
  /** Whether the card field holds a complete, valid card. */
  newCardIsValid: boolean;
  /** The card field, while it is shown. */
  paymentSelectionRef: RefObject<CardFieldHandle | null> | null;
  /** The id of the selected stored card. It is only used while `shouldUseNewPaymentMethod` is false. */
  selectedPaymentMethod: string | null;
  shouldSaveNewCard: boolean;
  /** Whether the card becomes the member's default one. */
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
  /** The choices of each screen, by the key of its route. */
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
