import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { isRejected, SilentError } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { showErrorAlert } from "../../utilities/errors";
import { PAYMENT_UNKNOWN_TEXT } from "../../utilities/plans";
import {
  canStillComplete,
  confirmResend,
  createUnconfirmedRequestStore,
} from "../../utilities/unconfirmedRequests";

/**
 * Returns the store that keeps a payment until its response arrives. `purchaseKey` identifies the purchase,
 * such as `Class:7`.
 */
export const useUnconfirmedPayment = (purchaseKey: string) =>
  createUnconfirmedRequestStore<object>(`${useAuthorizedUserId()}:Payment:${purchaseKey}`);

/**
 * An earlier payment whose outcome is unknown. `read` returns the time at which it was sent, or undefined if
 * there is no such payment.
 */
export type UnconfirmedPayment = { read: () => Promise<{ time: number } | undefined> };

/**
 * Prevents a second charge for the same purchase. Use it as `validationCallback` for purchases that the
 * server would charge twice. `verifyOffer` asks the server whether the offer is still valid. The member also
 * has to confirm the payment while an earlier one may still go through.
 */
export const preventDoubleCharge = async (
  unconfirmedPayment: UnconfirmedPayment,
  verifyOffer: () => Promise<boolean>,
): Promise<boolean> => {
  if (!(await verifyOffer())) return false;
  const earlierPayment = await unconfirmedPayment.read();
  if (!earlierPayment || !canStillComplete(earlierPayment.time)) return true;
  const shouldPay = await confirmResend(
    "Your last payment may still go through",
    "If you pay again now, you may be charged twice. We’ll know for sure within three minutes.",
    "Pay Again",
  );
  // The earlier payment may have gone through while the prompt was open.
  return shouldPay && verifyOffer();
};

/**
 * Explains that the outcome of a payment is unknown. `consequence` says what has already changed, such as
 * "Your previous plan has ended."
 */
export const showPaymentUnknownAlert = (error?: ErrorLike, consequence?: string): void => {
  if (error instanceof SilentError) return;
  alert(
    "We didn’t get a response",
    consequence ? `${consequence} ${PAYMENT_UNKNOWN_TEXT}` : PAYMENT_UNKNOWN_TEXT,
  );
};

/**
 * Explains that a payment wasn't sent, because the offer couldn't be checked. After an unconfirmed payment,
 * the message says that the card may have been charged.
 */
export const showNotChargedAlert = async (
  error: ErrorLike | undefined,
  unconfirmedPayment: UnconfirmedPayment,
): Promise<void> => {
  if (await unconfirmedPayment.read()) return showPaymentUnknownAlert(error);
  const advice =
    error && isRejected(error) ? "Please try again." : "Please check your connection and try again.";
  showErrorAlert(error, undefined, `You haven’t been charged. ${advice}`);
};
