import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import {
  INVALID_CARD,
  type PaymentFailure,
  showNotChargedAlert,
  type UnconfirmedPayment,
} from "../../components/paymentMethodSubmit";
import { isRejected } from "../../graphql";
import { CARD_DECLINED, OUTCOME_UNKNOWN } from "../../utilities/plans";

/** None where the pay button itself has told what went wrong. */
export const getErrorText = ({
  createBillingError,
  hasValidPaymentMethod,
  submitPaymentError,
}: PaymentFailure): string | null => {
  if (createBillingError) return null;
  if (submitPaymentError && !isRejected(submitPaymentError)) return OUTCOME_UNKNOWN;
  return hasValidPaymentMethod ? CARD_DECLINED : `Whoops! ${INVALID_CARD}`;
};

type Offer = { error?: ErrorLike; isSubscribed: boolean; price: string };

/**
 * Asks once more before anything is paid: since the screen opened, the price may have changed, or the member may have
 * subscribed elsewhere.
 */
export const generateConfirmOffer =
  ({
    findOffer,
    unconfirmedPayment,
    price,
  }: {
    findOffer: () => Promise<Offer>;
    unconfirmedPayment: UnconfirmedPayment;
    price: string;
  }) =>
  async (): Promise<boolean> => {
    const latest = await findOffer();
    if (latest.error) {
      await showNotChargedAlert(latest.error, unconfirmedPayment);
      return false;
    }
    if (latest.isSubscribed) return false;
    if (latest.price !== price) alert(`This subscription now costs ${latest.price} a month.`);
    return latest.price === price;
  };
