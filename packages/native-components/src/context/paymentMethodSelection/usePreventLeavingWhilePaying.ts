import { use } from "react";
import { usePreventLeaving } from "../../hooks/usePreventLeaving";
import { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";

/** Keeps a screen open while somebody pays on it, so that they learn the outcome. */
export const usePreventLeavingWhilePaying = (): void =>
  usePreventLeaving(use(PaymentMethodSelectionContext).isPaying);
