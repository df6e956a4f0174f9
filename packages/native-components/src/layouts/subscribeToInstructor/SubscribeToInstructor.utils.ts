import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { type PaymentFailure, tellNotCharged } from "../../components/paymentMethodSubmit";

export const getErrorText = ({ hasValidPaymentMethod }: PaymentFailure): string =>
  hasValidPaymentMethod
    ? "There was an issue processing your transaction. Please use a different card."
    : "Whoops! The card that was entered is not valid. Please use a different card.";

type Offer = { error?: ErrorLike; isSubscribed: boolean; price: string };

/**
 * Asks once more before anything is paid: since the screen opened, the price may have changed, or the member may have
 * subscribed elsewhere.
 */
export const generateConfirmOffer =
  ({ findOffer, price }: { findOffer: () => Promise<Offer>; price: string }) =>
  async (): Promise<boolean> => {
    const latest = await findOffer();
    if (latest.error) {
      tellNotCharged(latest.error);
      return false;
    }
    if (latest.isSubscribed) return false;
    if (latest.price !== price) alert(`This subscription now costs ${latest.price} a month.`);
    return latest.price === price;
  };
