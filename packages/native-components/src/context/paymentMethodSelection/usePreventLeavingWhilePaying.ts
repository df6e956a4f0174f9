import { use } from "react";
import { usePreventLeaving } from "../../hooks/usePreventLeaving";
import { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";

/** Prevents the member from leaving a screen while a payment is pending, so that they see its outcome. */
export const usePreventLeavingWhilePaying = (): void =>
  usePreventLeaving(use(PaymentMethodSelectionContext).isPaying);
