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
  const screen = use(NavigationRouteContext)?.key ?? "";
  const { changeSelection, isPaying, pay, removeSelection, selections } = use(PaymentMethodSelectionContext);
  return {
    ...(selections[screen] ?? INITIAL_STATE),
    changeSelection: (changes: Partial<PaymentMethodSelectionState>) => changeSelection(screen, changes),
    isPaying,
    pay,
    removeSelection: () => removeSelection(screen),
  };
};

/** The way out of a window in which somebody pays. From the press to the outcome it does nothing. */
export const useCloseUnlessPaying = (onClose: () => void) => {
  const { isPaying } = use(PaymentMethodSelectionContext);
  return () => {
    if (!isPaying) onClose();
  };
};
