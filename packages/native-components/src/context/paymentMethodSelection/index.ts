export { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";
export { PaymentMethodSelectionProvider } from "./PaymentMethodSelectionProvider";
export { useCloseUnlessPaying, usePaymentMethodSelection } from "./usePaymentMethodSelection";
export { usePreventLeavingWhilePaying } from "./usePreventLeavingWhilePaying";
