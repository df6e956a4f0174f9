import { NavigationRouteContext } from "@react-navigation/native";
import { use } from "react";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/**
 * How the member pays on this screen. `PaymentMethodSelection` writes it and `PaymentMethodSubmit` pays with it. Each
 * screen has a choice of its own, which a payment on a screen above leaves alone.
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

/** The way out of a window in which somebody pays. From the press to the outcome it does nothing. */
export const useCloseUnlessPaying = (onClose: () => void) => {
  const { isPaying } = use(PaymentMethodSelectionContext);
  return () => {
    if (!isPaying) onClose();
  };
};
