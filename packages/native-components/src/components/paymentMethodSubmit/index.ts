/*
 * Gives screens the pay button along with the helpers and texts for payments that fail or stay
 * unconfirmed.
 */
import { ContainedButton } from "../containedButton";
import { PaymentMethodSubmitDataLayer } from "./PaymentMethodSubmitDataLayer";

export { generateHandleCardError, INVALID_CARD, type PaymentErrors } from "./PaymentMethodSubmit.utils";
export {
  preventDoubleCharge,
  showNotChargedAlert,
  showPaymentUnknownAlert,
  type UnconfirmedPayment,
  useUnconfirmedPayment,
} from "./unconfirmedPayments";

/**
 * Attached to the pay button, so that screens can style it without importing `ContainedButton`.
 */
const { COLORS, SIZES } = ContainedButton;

/** The pay button for screens with a `PaymentMethodSelection`. */
export const PaymentMethodSubmit = Object.assign(PaymentMethodSubmitDataLayer, { COLORS, SIZES });
