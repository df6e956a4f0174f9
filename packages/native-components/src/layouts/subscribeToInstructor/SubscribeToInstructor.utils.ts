import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import {
  INVALID_CARD,
  type LostPayment,
  type PaymentFailure,
  tellNotCharged,
} from "../../components/paymentMethodSubmit";
import { isRefused } from "../../graphql";
import { CARD_REFUSED, OUTCOME_UNKNOWN } from "../../utilities/plans";

/** None where the pay button itself has told what went wrong. */
export const getErrorText = ({
  createBillingError,
  hasValidPaymentMethod,
  submitPaymentError,
}: PaymentFailure): string | null => {
  if (createBillingError) return null;
  if (submitPaymentError && !isRefused(submitPaymentError)) return OUTCOME_UNKNOWN;
  return hasValidPaymentMethod ? CARD_REFUSED : `Whoops! ${INVALID_CARD}`;
};

type Offer = { error?: ErrorLike; isSubscribed: boolean; price: string };

/**
 * Asks once more before anything is paid: since the screen opened, the price may have changed, or the member may have
 * subscribed elsewhere.
 */
export const generateConfirmOffer =
  ({
    findOffer,
    lostPayment,
    price,
  }: {
    findOffer: () => Promise<Offer>;
    lostPayment: LostPayment;
    price: string;
  }) =>
  async (): Promise<boolean> => {
    const latest = await findOffer();
    if (latest.error) {
      await tellNotCharged(latest.error, lostPayment);
      return false;
    }
    if (latest.isSubscribed) return false;
    if (latest.price !== price) alert(`This subscription now costs ${latest.price} a month.`);
    return latest.price === price;
  };
