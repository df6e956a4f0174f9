import { ContainedButton } from "../containedButton";
import { PaymentMethodSubmitDataLayer } from "./PaymentMethodSubmitDataLayer";

export {
  confirmPayment,
  type LostPayment,
  tellNotCharged,
  tellOutcomeUnknown,
  useLostPayment,
} from "./lostPayments";
export { generateHandleCardError, INVALID_CARD, type PaymentFailure } from "./PaymentMethodSubmit.utils";

const { COLORS, SIZES } = ContainedButton;

/** The pay button of every screen that shows a `PaymentMethodSelection`. */
export const PaymentMethodSubmit = Object.assign(PaymentMethodSubmitDataLayer, { COLORS, SIZES });
