import { settings } from "@quorvale/device";
import { INVALID_CARD, type PaymentFailure } from "../../components/paymentMethodSubmit";
import { isRefused } from "../../graphql";
import { CARD_REFUSED, getRefusalText, OUTCOME_UNKNOWN } from "../../utilities/plans";

export const CANCEL_FAILURE = `Whoops! It looks like there was a problem cancelling this plan. Please contact us at ${settings.SUPPORT_EMAIL} for more help.`;

/** None where the pay button itself has told what went wrong. */
export const getErrorText = ({
  addPaymentMethodError,
  createBillingError,
  hasValidPaymentMethod,
  submitPaymentError,
}: PaymentFailure): string | null => {
  if (submitPaymentError && !isRefused(submitPaymentError)) return OUTCOME_UNKNOWN;
  if (submitPaymentError) return getRefusalText(submitPaymentError) ?? CARD_REFUSED;
  if (createBillingError || addPaymentMethodError || hasValidPaymentMethod) return null;
  return `Whoops! ${INVALID_CARD}`;
};
