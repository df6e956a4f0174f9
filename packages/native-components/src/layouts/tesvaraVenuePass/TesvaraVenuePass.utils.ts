import { settings } from "@quorvale/device";
import { INVALID_CARD, type PaymentErrors } from "../../components/paymentMethodSubmit";
import { isRejected } from "../../graphql";
import {
  CARD_DECLINED_TEXT,
  getActivePlan,
  getPlanRejectionText,
  PAYMENT_UNKNOWN_TEXT,
  TRIAL_USED_TEXT,
} from "../../utilities/plans";
import type { Member } from "./TesvaraVenuePass.operations";

export const CANCEL_ERROR_TEXT = `Whoops! It looks like there was a problem cancelling this plan. Please contact us at ${settings.SUPPORT_EMAIL} for more help.`;

const BILLED_AFTER_TRIAL_TEXT = "Your card will be billed monthly following a 14-day free trial.";

/**
 * Returns a sentence that says when the member's card is charged for the pass. Each member gets only one free
 * trial, whichever plan they choose.
 */
export const getBillingText = (member?: Member): string => {
  const plan = getActivePlan(member);
  if (plan?.hasVenueAccess) {
    return plan.status === "trialing" ? BILLED_AFTER_TRIAL_TEXT : "Your card will be billed monthly.";
  }
  return member?.hasTrialedPreviously
    ? "You’ve already used your free trial, so your card will be charged right away and then billed monthly."
    : BILLED_AFTER_TRIAL_TEXT;
};

export const OTHER_PLAN_TEXT = "You already have another plan";

/**
 * Returns a message that says why the member can't buy the pass, or undefined if they can. `latest` is the
 * member's current data, and `offered` is the older data that the page shows.
 */
export const getCannotBuyText = (latest: Member, offered?: Member): string | undefined => {
  if (getActivePlan(latest)) return OTHER_PLAN_TEXT;
  return latest.hasTrialedPreviously && !offered?.hasTrialedPreviously ? TRIAL_USED_TEXT : undefined;
};

/** Returns the message for a failed payment, or null if the pay button has already shown one. */
export const getErrorText = ({
  addPaymentMethodError,
  createBillingError,
  hasValidPaymentMethod,
  submitPaymentError,
}: PaymentErrors): string | null => {
  if (submitPaymentError && !isRejected(submitPaymentError)) return PAYMENT_UNKNOWN_TEXT;
  if (submitPaymentError) return getPlanRejectionText(submitPaymentError) ?? CARD_DECLINED_TEXT;
  if (createBillingError || addPaymentMethodError || hasValidPaymentMethod) return null;
  return `Whoops! ${INVALID_CARD}`;
};
