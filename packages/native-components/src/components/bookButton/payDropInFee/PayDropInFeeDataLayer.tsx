/*
 * Supplies the payment modal for a signed-in member with its class, flags and callbacks. The
 * context says which class to buy and what to do once it is booked, rejected or closed. The loaded
 * class is both what the member sees and what the check before the payment compares with a fresh
 * copy. That check and the purchase share one `unconfirmedPayment`, which links a new attempt to
 * an earlier one with an unknown outcome.
 */
import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { use } from "react";
import { useSelector } from "react-redux";
import { PayDropInPriceContext } from "../../../context/payDropInPrice";
import { usePaymentMethodSelection } from "../../../context/paymentMethodSelection";
import { networkOnly, useSendMutation } from "../../../graphql";
import { useRetainedData } from "../../../hooks/useRetainedData";
import type { RootState } from "../../../reduxStore";
import { storeCalendarEventMutation } from "../../../utilities/calendar";
import { preventDoubleCharge, useUnconfirmedPayment } from "../../paymentMethodSubmit";
import { refetchAttendeesOptions } from "../BookButton.operations";
import { useBookingVerification } from "../useBookingVerification";
import { PayDropInFee } from "./PayDropInFee";
import { classQuery, purchaseClassMutation } from "./PayDropInFee.operations";
import { generateOnPurchase, generateVerifyOffer } from "./PayDropInFee.utils";

export const PayDropInFeeDataLayer = () => {
  const calendarId = useSelector(({ user }: RootState) => user.calendarId);
  const client = useApolloClient();
  const { classId, onBooked, onClose, onRejected } = use(PayDropInPriceContext);
  const unconfirmedPayment = useUnconfirmedPayment(`Class:${classId}`);
  const withVerification = useBookingVerification(classId);
  const { isPaying } = usePaymentMethodSelection();
  // Consent starts unchecked and lives only as long as this component, so a newly mounted modal
  // asks for it again.
  const [hasAgreedToTerms, { toggle }] = useIsOpen(false);
  // The 0 is only there for the type: a missing class id skips the query.
  const variables = { input: { id: classId ?? 0 } };
  const { data, loading } = useQuery(classQuery, classId == null ? skipToken : { ...networkOnly, variables });
  const [storeCalendarEvent] = useSendMutation(storeCalendarEventMutation);
  const [purchaseClass, isPurchasing] = useSendMutation(purchaseClassMutation, refetchAttendeesOptions);
  const { retained: purchasedClass, hasFailed } = useRetainedData(data?.class, { loading });
  // Goes to the network, because a cached class could hide that the last spot is gone or the price
  // has changed.
  const fetchClass = () => client.query({ ...networkOnly, query: classQuery, variables });
  // Empty until there is a class to compare with. It isn't called here but handed to
  // `preventDoubleCharge`, together with the record of the unconfirmed payment.
  const verifyOffer =
    purchasedClass && generateVerifyOffer({ fetchClass, unconfirmedPayment, purchasedClass });
  return (
    <PayDropInFee
      hasAgreedToTerms={hasAgreedToTerms}
      hasFailed={hasFailed}
      isPaying={isPaying}
      isPurchasing={isPurchasing}
      onClose={onClose}
      onVerifyOffer={verifyOffer && (() => preventDoubleCharge(unconfirmedPayment, verifyOffer))}
      onPurchase={
        purchasedClass &&
        generateOnPurchase({
          calendarId,
          onBooked,
          onClose,
          onRejected,
          // `send` is the outermost layer, so it spans the verification as well as the purchase
          // request. Calling `purchaseClass` directly would bypass both.
          purchaseClass: (input) =>
            unconfirmedPayment.send({}, () => withVerification(true, purchaseClass)(input)),
          purchasedClass,
          storeCalendarEvent,
        })
      }
      purchasedClass={purchasedClass}
      toggleHasAgreedToTerms={toggle}
    />
  );
};
