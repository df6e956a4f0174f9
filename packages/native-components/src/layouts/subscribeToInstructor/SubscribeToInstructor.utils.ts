import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import {
  INVALID_CARD,
  type PaymentErrors,
  showNotChargedAlert,
  type UnconfirmedPayment,
} from "../../components/paymentMethodSubmit";
import { isRejected } from "../../graphql";
import { CARD_DECLINED_TEXT, PAYMENT_UNKNOWN_TEXT } from "../../utilities/plans";

/** Returns the message for a failed payment, or null if the pay button has already shown one. */
export const getErrorText = ({
  createBillingError,
  hasValidPaymentMethod,
  submitPaymentError,
}: PaymentErrors): string | null => {
  if (createBillingError) return null;
  if (submitPaymentError && !isRejected(submitPaymentError)) return PAYMENT_UNKNOWN_TEXT;
  return hasValidPaymentMethod ? CARD_DECLINED_TEXT : `Whoops! ${INVALID_CARD}`;
};

type Offer = { error?: ErrorLike; isSubscribed: boolean; price: string };

/**
 * Returns a function that refetches the offer and resolves to whether the member should pay. The price may
 * have changed since the screen opened, or the member may have subscribed elsewhere.
 */
export const generateVerifyOffer =
  ({
    fetchOffer,
    unconfirmedPayment,
    price,
  }: {
    fetchOffer: () => Promise<Offer>;
    unconfirmedPayment: UnconfirmedPayment;
    price: string;
  }) =>
  async (): Promise<boolean> => {
    const latest = await fetchOffer();
    if (latest.error) {
      await showNotChargedAlert(latest.error, unconfirmedPayment);
      return false;
    }
    if (latest.isSubscribed) return false;
    if (latest.price !== price) alert(`This subscription now costs ${latest.price} a month.`);
    return latest.price === price;
  };
