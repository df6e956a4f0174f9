/*
 * Connects the guest's booking form to the class query, the retained form entries and the purchase
 * mutation. `confirmPurchase` decides whether a payment may go ahead, and the function from
 * `generateOnPurchase` sends it. Both use the same `unconfirmedPayment`, so an attempt with an
 * unknown outcome can be brought up before the next one. A successful booking clears the entries
 * and swaps the form for the confirmation step.
 */
import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import type { StackScreenProps } from "@react-navigation/stack";
import { use } from "react";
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
import { generateOnPurchase, UNCONFIRMED_PAYMENT_PROMPT, validateGuestForm } from "./BookEventNoAuth.utils";
import { clearGuestForms, useGuestForm } from "./useGuestForm";

export const BookEventNoAuthDataLayer = ({ navigation }: StackScreenProps<GuestSteps, "BookEventNoAuth">) => {
  const client = useApolloClient();
  const { onOpen } = use(AlertContext);
  const { classId, goToLogin, onClose, screenNavigation } = use(BookEventNoAuthContext);
  const { isPaying, newCardIsValid } = usePaymentMethodSelection();
  const [{ guest, hasAgreedToTerms, shouldCreateAccount }, setForm] = useGuestForm(screenNavigation);
  // The key names the class, such as `Class:12` for class 12. The member's payment screen builds
  // its key in the same way.
  const unconfirmedPayment = useUnconfirmedPayment(`Class:${classId}`);
  // The 0 only satisfies the input's type. Without a class id, `useQuery` gets `skipToken` and
  // sends nothing.
  const variables = { input: { id: classId ?? 0 } };
  const { data, loading } = useQuery(classQuery, classId == null ? skipToken : { ...networkOnly, variables });
  const { retained: bookedClass, hasFailed } = useRetainedData(data?.class, { loading });
  const [purchaseClassAsGuest] = useSendMutation(purchaseClassAsGuestMutation, refetchAttendeesOptions);

  const showError = (messageText: string) =>
    onOpen({ isInModal: true, isOpen: true, messageText, titleText: "Oops!" });
  // Resolves to true only if the form is complete, the class has loaded and the offer still
  // stands. An earlier payment with an unknown outcome also needs the guest's consent. The form
  // check comes first because it needs no request.
  const confirmPurchase = async () => {
    const formError = validateGuestForm({ guest, hasAgreedToTerms, newCardIsValid });
    if (formError) showError(formError);
    // Without a loaded class, this stops without a message: there is no shown offer to compare the
    // latest one with.
    if (formError || !bookedClass) return false;
    const fetchClass = () => client.query({ ...networkOnly, query: classQuery, variables });
    // `bookedClass` is the offer as the guest sees it. If the fresh copy costs 25 dollars instead
    // of 20, the guest is told about the new price, and the result is false.
    const isOnSale = await generateVerifyOffer({
      fetchClass,
      unconfirmedPayment,
      purchasedClass: bookedClass,
    })();
    // The order matters: the guest is asked about paying again only if the class can still be
    // bought.
    return isOnSale && (!(await unconfirmedPayment.read()) || confirmResend(...UNCONFIRMED_PAYMENT_PROMPT));
  };
  // The form's setters take functions, so quick changes in a row build on each other and not on
  // the values of this render. `changeGuest` merges its change: one that holds only `email` keeps
  // the other three details.
  return (
    <BookEventNoAuth
      bookedClass={bookedClass}
      changeGuest={(change) => setForm((form) => ({ ...form, guest: { ...form.guest, ...change } }))}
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
          onBooked: (booking) => {
            // This empties the retained copies, not the state of the mounted form. The form's
            // effect writes only after a change of the entries or of the navigation object, so
            // leaving the step doesn't store them again.
            clearGuestForms();
            // `replace` removes the form from the history. Otherwise guests could go back to it and pay
            // again.
            navigation.replace("BookEventConfirmation", booking);
          },
          onClose,
          // The mutation has to go through `send`, which ties it to the record that
          // `confirmPurchase` reads before the next attempt.
          purchaseClassAsGuest: (input) => unconfirmedPayment.send({}, () => purchaseClassAsGuest(input)),
          showError,
        })
      }
      shouldCreateAccount={shouldCreateAccount}
      toggleHasAgreedToTerms={() =>
        setForm((form) => ({ ...form, hasAgreedToTerms: !form.hasAgreedToTerms }))
      }
      toggleShouldCreateAccount={() =>
        setForm((form) => ({ ...form, shouldCreateAccount: !form.shouldCreateAccount }))
      }
    />
  );
};
