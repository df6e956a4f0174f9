import { NavigationRouteContext } from "@react-navigation/native";
import { use } from "react";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/**
 * Returns how the member wants to pay on the current screen. `PaymentMethodSelection` changes the selection, and
 * `PaymentMethodSubmit` pays with it. Each screen has its own selection, so a payment on a screen above doesn't change it.
 */
export const usePaymentMethodSelection = () => {
  const screenKey = use(NavigationRouteContext)?.key ?? "";
  const { changeSelection, isPaying, pay, removeSelection, selections } = use(PaymentMethodSelectionContext);
  return {
    ...(selections[screenKey] ?? INITIAL_STATE),
    changeSelection: (changes: Partial<PaymentMethodSelectionState>) => changeSelection(screenKey, changes),
    isPaying,
    pay,
    removeSelection: () => removeSelection(screenKey),
  };
};

/** Returns a handler that closes the modal of a payment. It does nothing while the payment is pending. */
export const useCloseUnlessPaying = (onClose: () => void) => {
  const { isPaying } = use(PaymentMethodSelectionContext);
  return () => {
    if (!isPaying) onClose();
  };
};
