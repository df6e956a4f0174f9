export { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";
export { PaymentMethodSelectionProvider } from "./PaymentMethodSelectionProvider";
