import { NavigationRouteContext } from "@react-navigation/native";
import { use } from "react";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/**
 * Returns how the member wants to pay on the current screen. `PaymentMethodSelection` changes this selection,
 * and `PaymentMethodSubmit` pays with it. Each screen has its own selection, even if several payment screens
 * are open.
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

/** Returns a function that calls `onClose`, unless a payment is pending. */
export const useCloseUnlessPaying = (onClose: () => void) => {
  const { isPaying } = use(PaymentMethodSelectionContext);
  return () => {
    if (!isPaying) onClose();
  };
};
