import type { ErrorLike } from "@apollo/client";
import { alert, type CardFieldHandle, crashReports } from "@quorvale/device";
import type { PaymentMethodSelectionState } from "../../context/paymentMethodSelection/PaymentMethodSelectionContext";
import { isRejected, SilentError } from "../../graphql";
import { showErrorAlert } from "../../utilities/errors";
import { getCardDeclineText } from "../../utilities/plans";

/** The part of a `useSendMutation` result that payments need. */
type MutationResult = { readonly error?: ErrorLike | null };

/** The errors of a payment, with null for each step that didn't fail. */
export type PaymentErrors = {
  addPaymentMethodError: ErrorLike | null;
  createBillingError: ErrorLike | null;
  submitPaymentError: ErrorLike | null;
  /** False if no valid card is selected, or if the billing account couldn't be created. */
  hasValidPaymentMethod: boolean;
};

export const INVALID_CARD = "The card that was entered is not valid. Please use a different card.";
const NOT_STORED = "Sorry, we were unable to store the card. Please try again.";
const NOT_DEFAULT = "Sorry, we were unable to make this your default card. Please try again.";

/** Parts of the server's error messages that say that the card couldn't be stored. */
const NOT_STORED_PHRASES = ["No such token", "User does not have payment account"];

export const generateHandleCardError =
  ({ error, isStoredCard = false }: { error?: ErrorLike | null; isStoredCard?: boolean }) =>
  (): void => {
    if (!error) return;
    const isNotStored = NOT_STORED_PHRASES.some((phrase) => error.message.includes(phrase));
    const message = isNotStored ? (isStoredCard ? NOT_DEFAULT : NOT_STORED) : getCardDeclineText(error);
    if (message) alert(message);
    else showErrorAlert(error);
  };

type NewCard = PaymentMethodSelectionState["newCard"];

type CardSelection = {
  cardField: Pick<CardFieldHandle, "createPaymentMethod" | "valid"> | null;
  newCard: NewCard;
  selectedPaymentMethod: string | null;
  shouldSaveNewCard: boolean;
  shouldSetAsDefault: boolean;
  shouldUseNewPaymentMethod: boolean;
};

export type PaymentOptions = {
  /** Whether the buyer is a guest. Guests have no billing account, and can't store cards. */
  isGuest?: boolean;
  /**
   * Whether the server always charges the member's default card. The purchase request then doesn't name a
   * card.
   */
  isDefaultCardCharged?: boolean;
  /** Makes the purchase with the given card. Without this function, the card is only stored. */
  submitPayment?: (paymentMethodId: string) => Promise<MutationResult>;
  /** Called before the payment. If it returns false, nothing is paid or stored. */
  validationCallback?: () => boolean | Promise<boolean>;
  /**
   * Called when a step fails. A screen with this callback has to show its own message for an invalid card.
   */
  onError?: (errors: PaymentErrors) => void;
  onSuccess?: () => void;
};

type PaymentSteps = {
  addPaymentMethod: (variables: {
    input: { paymentMethodId: string; setAsDefault?: true };
  }) => Promise<MutationResult>;
  createBillingAccount: () => Promise<MutationResult>;
  checkHasBillingAccount: () => Promise<boolean>;
  /**
   * Keeps the new card for the next attempt, because the server may have stored it. Called with null if the
   * server rejected the card.
   */
  setNewCard: (card: NewCard) => void;
};

/** Returns the payment service's id of the selected card, or null if there is no valid card. */
const getOrCreatePaymentMethodId = async ({
  cardField,
  newCard,
  selectedPaymentMethod,
  shouldUseNewPaymentMethod,
}: CardSelection): Promise<string | null> => {
  if (!shouldUseNewPaymentMethod) return selectedPaymentMethod;
  if (!cardField?.valid) return null;
  // Reuses the card's id from an earlier attempt. If the card were created again, the payment service would
  // treat it as another card.
  return newCard?.id ?? (await cardField.createPaymentMethod()).paymentMethod?.id ?? null;
};

/**
 * Runs all steps of a payment. The values are those at the time of the press: the screen may change or close
 * in the meantime.
 */
export const submitRequest = async ({
  addPaymentMethod,
  createBillingAccount,
  checkHasBillingAccount,
  isDefaultCardCharged,
  isGuest,
  setNewCard,
  onError,
  onSuccess,
  submitPayment,
  validationCallback,
  ...selection
}: CardSelection & PaymentOptions & PaymentSteps): Promise<void> => {
  if ((await validationCallback?.()) === false) return;
  const { shouldSaveNewCard, shouldSetAsDefault, shouldUseNewPaymentMethod } = selection;
  const reportErrors = (errors: Partial<PaymentErrors>) =>
    onError?.({
      addPaymentMethodError: null,
      createBillingError: null,
      hasValidPaymentMethod: true,
      submitPaymentError: null,
      ...errors,
    });

  if (!isGuest && !(await checkHasBillingAccount())) {
    const { error } = await createBillingAccount();
    if (error) {
      generateHandleCardError({ error })();
      return reportErrors({ createBillingError: error, hasValidPaymentMethod: false });
    }
  }

  let paymentMethodId: string | null;
  try {
    paymentMethodId = await getOrCreatePaymentMethodId(selection);
  } catch (error) {
    // The card may be valid, because this error has another cause, such as a lost connection.
    crashReports.report(error);
    showErrorAlert();
    return;
  }
  if (!paymentMethodId) {
    if (!onError) alert(INVALID_CARD);
    return reportErrors({ hasValidPaymentMethod: false });
  }

  const isCardSent = !isGuest && (shouldUseNewPaymentMethod ? shouldSaveNewCard : shouldSetAsDefault);
  const { error: addPaymentMethodError = null } = isCardSent
    ? await addPaymentMethod({
        input: { paymentMethodId, ...(shouldSetAsDefault && { setAsDefault: true }) },
      })
    : {};
  if (addPaymentMethodError && shouldUseNewPaymentMethod) {
    setNewCard(isRejected(addPaymentMethodError) ? null : { id: paymentMethodId, isStored: false });
  }
  // The member has decided not to send the card again, or was signed out. Neither needs a message.
  if (addPaymentMethodError instanceof SilentError) return;
  if (addPaymentMethodError && (!submitPayment || isDefaultCardCharged)) {
    generateHandleCardError({ error: addPaymentMethodError, isStoredCard: !shouldUseNewPaymentMethod })();
    return reportErrors({ addPaymentMethodError });
  }

  const { error: submitPaymentError = null } = (await submitPayment?.(paymentMethodId)) ?? {};
  if (submitPaymentError) {
    if (isCardSent && shouldUseNewPaymentMethod && !addPaymentMethodError) {
      setNewCard({ id: paymentMethodId, isStored: true });
    }
    // `submitPayment` or `onError` shows why the payment failed. A second message, about storing the card,
    // would cover the first one.
    return reportErrors({ addPaymentMethodError, submitPaymentError });
  }
  if (addPaymentMethodError) {
    const action = shouldUseNewPaymentMethod ? "saved" : "set as your default";
    const negatedVerb = isRejected(addPaymentMethodError) ? "wasn’t" : "may not have been";
    alert(`Your purchase is complete, but your card ${negatedVerb} ${action}.`);
  }
  onSuccess?.();
};
