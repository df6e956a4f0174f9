import { use } from "react";
import { usePreventLeaving } from "../../hooks/usePreventLeaving";
import { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";

/**
 * Keeps the member on the screen while a payment is pending. Otherwise, they might not see whether it
 * succeeded.
 */
export const usePreventLeavingWhilePaying = (): void =>
  usePreventLeaving(use(PaymentMethodSelectionContext).isPaying);
