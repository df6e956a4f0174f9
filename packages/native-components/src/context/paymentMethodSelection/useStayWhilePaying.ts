import { use } from "react";
import { useHeldScreen } from "../../hooks/useHeldScreen";
import { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";

/** Keeps a screen open while somebody pays on it, so that they learn the outcome. */
export const useStayWhilePaying = (): void => useHeldScreen(use(PaymentMethodSelectionContext).isPaying);
