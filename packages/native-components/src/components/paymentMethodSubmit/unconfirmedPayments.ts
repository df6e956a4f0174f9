import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { SilentError } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { showErrorAlert } from "../../utilities/errors";
import { PAYMENT_UNKNOWN_TEXT } from "../../utilities/plans";
import {
  canStillComplete,
  confirmResend,
  createUnconfirmedRequest,
} from "../../utilities/unconfirmedRequests";

/** Remembers a payment until its answer comes. `purchaseKey` names what is bought, such as `Class:7`. */
export const useUnconfirmedPayment = (purchaseKey: string) =>
  createUnconfirmedRequest<object>(`${useAuthorizedUserId()}:Payment:${purchaseKey}`);

/** Whether an earlier press may have paid. */
export type UnconfirmedPayment = { read: () => Promise<{ time: number } | undefined> };

/**
 * The `validationCallback` for what the server would charge twice. `verifyOffer` asks it whether the offer still holds. As long as an
 * earlier payment may still arrive, the server can't tell that there was none, and the member is asked, too.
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
    "If you pay again now, you may be charged twice. We’ll know in three minutes at the latest.",
    "Pay Again",
  );
  // Whoever waits before they answer may have paid by now.
  return shouldPay && verifyOffer();
};

/** Tells of a payment whose answer got lost. `consequence` is what has ended for it. */
export const showPaymentUnknownAlert = (error?: ErrorLike, consequence?: string): void => {
  if (error instanceof SilentError) return;
  alert("No answer came", consequence ? `${consequence} ${PAYMENT_UNKNOWN_TEXT}` : PAYMENT_UNKNOWN_TEXT);
};

/**
 * For a `validationCallback` that couldn't ask the server whether the offer still holds. Nothing was sent now, but an earlier
 * press may have paid.
 */
export const showNotChargedAlert = async (
  error: ErrorLike | undefined,
  unconfirmedPayment: UnconfirmedPayment,
): Promise<void> => {
  if (await unconfirmedPayment.read()) showPaymentUnknownAlert(error);
  else
    showErrorAlert(error, undefined, "You haven’t been charged. Please check your connection and try again.");
};
