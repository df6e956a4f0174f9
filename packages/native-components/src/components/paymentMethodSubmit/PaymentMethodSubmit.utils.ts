import type { ErrorLike } from "@apollo/client";
import { alert, type CardFieldHandle, crashReports } from "@quorvale/device";
import type { PaymentMethodSelectionState } from "../../context/paymentMethodSelection/PaymentMethodSelectionContext";
import { isRejected, SilentError } from "../../graphql";
import { showErrorAlert } from "../../utilities/errors";
import { CARD_DECLINE_TEXTS } from "../../utilities/plans";

/** The part of a `useSendMutation` result that payments need. */
type MutationResult = { readonly error?: ErrorLike | null };

/** The errors of a payment. They are null for the steps that didn't fail. */
export type PaymentErrors = {
  addPaymentMethodError: ErrorLike | null;
  createBillingError: ErrorLike | null;
  submitPaymentError: ErrorLike | null;
  /** False if no card is selected, if the new card is incomplete or invalid, or if there is no billing account for it. */
  hasValidPaymentMethod: boolean;
};

export const INVALID_CARD = "The card that was entered is not valid. Please use a different card.";
const NOT_STORED = "Sorry, we were unable to store the card. Please try again.";
const NOT_DEFAULT = "Sorry, we were unable to make this your default card. Please try again.";

/** Each entry has a part of the server's error message, and the message that the member sees instead. The first match is used. */
const CARD_MESSAGES = [
  ["No such token", NOT_STORED],
  ["User does not have payment account", NOT_STORED],
  ...CARD_DECLINE_TEXTS,
] as const;

export const generateHandleCardError =
  ({ error, isStoredCard = false }: { error?: ErrorLike | null; isStoredCard?: boolean }) =>
  (): void => {
    if (!error) return;
    const [, message] = CARD_MESSAGES.find(([text]) => error.message.includes(text)) ?? [];
    if (message) alert(message === NOT_STORED && isStoredCard ? NOT_DEFAULT : message);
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
  /** Whether the server charges the member's default card, so that the purchase request doesn't name a card. */
  isDefaultCardCharged?: boolean;
  /** Makes the purchase with the given card. Without this function, the card is only stored. */
  submitPayment?: (paymentMethodId: string) => Promise<MutationResult>;
  /** Called before the payment. If it returns false, nothing is paid or stored. */
  validationCallback?: () => boolean | Promise<boolean>;
  /** Called when a step fails. A screen that passes this callback has to show its own message for an invalid card. */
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
   * Remembers the new card for the next attempt if the card was stored, or may have been. Called with null if the card was
   * rejected.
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
  // Reuses the card's id from an earlier attempt, because the payment service would treat a card that is created again as a
  // different card.
  return newCard?.id ?? (await cardField.createPaymentMethod()).paymentMethod?.id ?? null;
};

/**
 * Runs all steps of a payment after the user has pressed the pay button. The payment only uses the values from the time of the
 * press, because the screen may change, reset the selection or close in the meantime.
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
  const handleCardError = (error: ErrorLike | null) =>
    generateHandleCardError({ error, isStoredCard: !shouldUseNewPaymentMethod })();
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
    // The payment service couldn't be reached. The card itself may be valid, so the member isn't told that it is invalid.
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
  // No message is needed: the member has either just chosen not to send the card again, or been signed out.
  if (addPaymentMethodError instanceof SilentError) return;
  if (addPaymentMethodError && (!submitPayment || isDefaultCardCharged)) {
    handleCardError(addPaymentMethodError);
    return reportErrors({ addPaymentMethodError });
  }

  const { error: submitPaymentError = null } = (await submitPayment?.(paymentMethodId)) ?? {};
  if (submitPaymentError) {
    if (isCardSent && shouldUseNewPaymentMethod && !addPaymentMethodError) {
      setNewCard({ id: paymentMethodId, isStored: true });
    }
    handleCardError(addPaymentMethodError);
    return reportErrors({ addPaymentMethodError, submitPaymentError });
  }
  if (addPaymentMethodError) {
    const action = shouldUseNewPaymentMethod ? "saved" : "set as your default";
    const negatedVerb = isRejected(addPaymentMethodError) ? "wasn’t" : "may not have been";
    alert(`Your purchase is complete, but your card ${negatedVerb} ${action}.`);
  }
  onSuccess?.();
};
