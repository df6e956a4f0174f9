/** The member's stored cards, or the field for a new one. What is chosen is held in `PaymentMethodSelectionContext`. */
export { PaymentMethodSelectionDataLayer as PaymentMethodSelection } from "./PaymentMethodSelectionDataLayer";
