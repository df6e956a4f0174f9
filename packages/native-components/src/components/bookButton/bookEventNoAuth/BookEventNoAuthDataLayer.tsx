import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import type { StackScreenProps } from "@react-navigation/stack";
import { use, useState } from "react";
import { AlertContext } from "../../../context/alert";
import { BookEventNoAuthContext } from "../../../context/bookEventNoAuth";
import { usePaymentMethodSelection } from "../../../context/paymentMethodSelection";
import { networkOnly, useSendMutation } from "../../../graphql";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { confirmResend } from "../../../utilities/unconfirmedRequests";
import { useUnconfirmedPayment } from "../../paymentMethodSubmit";
import { refetchAttendeesOptions } from "../BookButton.operations";
import type { GuestSteps } from "../GuestBookingModal.types";
import { generateVerifyOffer } from "../payDropInFee/PayDropInFee.utils";
import { BookEventNoAuth } from "./BookEventNoAuth";
import { classQuery, purchaseClassAsGuestMutation } from "./BookEventNoAuth.operations";
import {
  EMPTY_GUEST,
  generateOnPurchase,
  UNCONFIRMED_PAYMENT_PROMPT,
  validateGuestForm,
} from "./BookEventNoAuth.utils";

export const BookEventNoAuthDataLayer = ({ navigation }: StackScreenProps<GuestSteps, "BookEventNoAuth">) => {
  const client = useApolloClient();
  const { onOpen } = use(AlertContext);
  const { classId, goToLogin, onClose } = use(BookEventNoAuthContext);
  const { isPaying, newCardIsValid } = usePaymentMethodSelection();
  const [guest, setGuest] = useState(EMPTY_GUEST);
  const [hasAgreedToTerms, terms] = useIsOpen(false);
  const [shouldCreateAccount, account] = useIsOpen(true);
  const unconfirmedPayment = useUnconfirmedPayment(`Class:${classId}`);
  const variables = { input: { id: classId ?? 0 } };
  const { data, loading } = useQuery(classQuery, classId == null ? skipToken : { ...networkOnly, variables });
  const { retained: bookedClass, hasFailed } = useRetainedData(data?.class, { loading });
  const [purchaseClassAsGuest] = useSendMutation(purchaseClassAsGuestMutation, refetchAttendeesOptions);

  const showError = (messageText: string) =>
    onOpen({ isInModal: true, isOpen: true, messageText, titleText: "Oops!" });
  const confirmPurchase = async () => {
    const formError = validateGuestForm({ guest, hasAgreedToTerms, newCardIsValid });
    if (formError) showError(formError);
    if (formError || !bookedClass) return false;
    const fetchClass = () => client.query({ ...networkOnly, query: classQuery, variables });
    const isOnSale = await generateVerifyOffer({
      fetchClass,
      unconfirmedPayment,
      purchasedClass: bookedClass,
    })();
    return isOnSale && (!(await unconfirmedPayment.read()) || confirmResend(...UNCONFIRMED_PAYMENT_PROMPT));
  };
  return (
    <BookEventNoAuth
      bookedClass={bookedClass}
      changeGuest={(change) => setGuest((current) => ({ ...current, ...change }))}
      guest={guest}
      hasAgreedToTerms={hasAgreedToTerms}
      hasFailed={hasFailed}
      isPaying={isPaying}
      onClose={onClose}
      onConfirmPurchase={confirmPurchase}
      onLogin={() => {
        goToLogin();
        onClose();
      }}
      onPurchase={
        bookedClass &&
        generateOnPurchase({
          input: {
            ...guest,
            email: guest.email.trim(),
            id: bookedClass.id,
            shouldSendVerificationCode: shouldCreateAccount,
          },
          // `replace` removes the form from the history. Otherwise guests could go back to it and pay again.
          onBooked: (booking) => navigation.replace("BookEventConfirmation", booking),
          onClose,
          purchaseClassAsGuest: (input) => unconfirmedPayment.send({}, () => purchaseClassAsGuest(input)),
          showError,
        })
      }
      shouldCreateAccount={shouldCreateAccount}
      toggleHasAgreedToTerms={terms.toggle}
      toggleShouldCreateAccount={account.toggle}
    />
  );
};
