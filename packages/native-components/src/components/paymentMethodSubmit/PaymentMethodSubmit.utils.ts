import type { ErrorLike } from "@apollo/client";
import { alert, type CardFieldHandle, crashReports } from "@quorvale/device";
import type { PaymentMethodSelectionState } from "../../context/paymentMethodSelection/PaymentMethodSelectionContext";
import { isRejected, SilentError } from "../../graphql";
import { showErrorAlert } from "../../utilities/errors";
import { CARD_DECLINE_TEXTS } from "../../utilities/plans";

/** What `useSendMutation` hands back, as far as a payment looks at it. */
type MutationResult = { readonly error?: ErrorLike | null };

/** What went wrong in a payment. Only the steps that were refused have an error. */
export type PaymentErrors = {
  addPaymentMethodError: ErrorLike | null;
  createBillingError: ErrorLike | null;
  submitPaymentError: ErrorLike | null;
  /** False when no card was chosen, or the one that was typed in isn't complete or valid. */
  hasValidPaymentMethod: boolean;
};

export const INVALID_CARD = "The card that was entered is not valid. Please use a different card.";
const NOT_STORED = "Sorry, we were unable to store the card. Please try again.";
const NOT_DEFAULT = "Sorry, we were unable to make this card your default one. Please try again.";

/** What the refusals of cards mean, by a part of their text. The first one counts. */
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
  /** A guest has no account: neither for billing, nor to store a card with. */
  isGuest?: boolean;
  /** For a purchase that takes no card, because the server charges the member's default one. */
  isDefaultCardCharged?: boolean;
  /** Buys what the screen sells with the card of this id. Without it the card is only stored. */
  submitPayment?: (paymentMethodId: string) => Promise<MutationResult>;
  /** Asked first. When it answers false, nothing happens. */
  validationCallback?: () => boolean | Promise<boolean>;
  /** A screen that gives it has its own words for a card that isn't valid. */
  onError?: (errors: PaymentErrors) => void;
  onSuccess?: () => void;
};

type PaymentSteps = {
  addPaymentMethod: (variables: {
    input: { paymentMethodId: string; setAsDefault?: true };
  }) => Promise<MutationResult>;
  createBillingAccount: () => Promise<MutationResult>;
  checkHasBillingAccount: () => Promise<boolean>;
  /** Called with a new card that the next press needn't store, or that it asks for before it does. */
  setNewCard: (card: NewCard) => void;
};

/** The id by which the card processor knows the card; none when there is no valid card. */
const getPaymentMethodId = async ({
  cardField,
  newCard,
  selectedPaymentMethod,
  shouldUseNewPaymentMethod,
}: CardSelection): Promise<string | null> => {
  if (!shouldUseNewPaymentMethod) return selectedPaymentMethod;
  if (!cardField?.valid) return null;
  // Made once more, it would be another card to its processor.
  return newCard?.id ?? (await cardField.createPaymentMethod()).paymentMethod?.id ?? null;
};

/**
 * A payment from the press to its end. It works with the values of the press alone: while it runs, the screen may draw
 * something else, reset the selection or close.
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
    paymentMethodId = await getPaymentMethodId(selection);
  } catch (error) {
    // The processor is out of reach, which says nothing about the card.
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
  // Whoever didn't want to store it twice was asked, and whoever was signed out knows.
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
    const action = shouldUseNewPaymentMethod ? "stored" : "made your default one";
    const negatedVerb = isRejected(addPaymentMethodError) ? "was not" : "may not have been";
    alert(`Your purchase is complete, but the card ${negatedVerb} ${action}.`);
  }
  onSuccess?.();
};
