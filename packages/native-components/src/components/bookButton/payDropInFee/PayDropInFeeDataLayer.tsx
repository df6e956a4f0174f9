import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { use } from "react";
import { useSelector } from "react-redux";
import { PayDropInPriceContext } from "../../../context/payDropInPrice";
import { usePaymentMethodSelection } from "../../../context/paymentMethodSelection";
import { networkOnly, useSendMutation } from "../../../graphql";
import { useRetainedData } from "../../../hooks/useRetainedData";
import type { RootState } from "../../../reduxStore";
import { calendarEventMutation } from "../../../utilities/calendar";
import { confirmPayment, useUnconfirmedPayment } from "../../paymentMethodSubmit";
import { refetchAttendees } from "../BookButton.operations";
import { useSendBooking } from "../useSendBooking";
import { PayDropInFee } from "./PayDropInFee";
import { classQuery, purchaseClassMutation } from "./PayDropInFee.operations";
import { generateConfirmSale, generateOnPurchase } from "./PayDropInFee.utils";

export const PayDropInFeeDataLayer = () => {
  const calendarId = useSelector(({ user }: RootState) => user.calendarId);
  const client = useApolloClient();
  const { classId, onClose, onPurchased, onRejected } = use(PayDropInPriceContext);
  const unconfirmedPayment = useUnconfirmedPayment(`Class:${classId}`);
  const sendBooking = useSendBooking(classId);
  const { isPaying } = usePaymentMethodSelection();
  const [hasAgreedToTerms, { toggle }] = useIsOpen(false);
  const variables = { input: { id: classId ?? 0 } };
  const { data, loading } = useQuery(classQuery, classId == null ? skipToken : { ...networkOnly, variables });
  const [storeCalendarEvent] = useSendMutation(calendarEventMutation);
  const [purchaseClass, isPurchasing] = useSendMutation(purchaseClassMutation, refetchAttendees);
  const { retained: purchasedClass, hasFailed } = useRetainedData(data?.class, { loading });
  const findClass = () => client.query({ ...networkOnly, query: classQuery, variables });
  const confirmSale =
    purchasedClass && generateConfirmSale({ findClass, unconfirmedPayment, purchasedClass });
  return (
    <PayDropInFee
      hasAgreedToTerms={hasAgreedToTerms}
      hasFailed={hasFailed}
      isPaying={isPaying}
      isPurchasing={isPurchasing}
      onClose={onClose}
      onConfirmSale={confirmSale && (() => confirmPayment(unconfirmedPayment, confirmSale))}
      onPurchase={
        purchasedClass &&
        generateOnPurchase({
          calendarId,
          onClose,
          onPurchased,
          onRejected,
          purchaseClass: (input) =>
            unconfirmedPayment.send({}, () => sendBooking(true, purchaseClass)(input)),
          purchasedClass,
          storeCalendarEvent,
        })
      }
      purchasedClass={purchasedClass}
      toggleHasAgreedToTerms={toggle}
    />
  );
};
