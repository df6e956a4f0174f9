/**
 * Shows the member's stored cards, or the field for a new one. `PaymentMethodSelectionContext` holds the
 * selection.
 */
export { PaymentMethodSelectionDataLayer as PaymentMethodSelection } from "./PaymentMethodSelectionDataLayer";
