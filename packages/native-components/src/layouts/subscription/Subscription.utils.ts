import type { ErrorLike } from "@apollo/client";
import { GRAPHQL_ENUMS } from "@quorvale/core";
import { alert } from "@quorvale/device";
import {
  showNotChargedAlert,
  showPaymentUnknownAlert,
  type UnconfirmedPayment,
} from "../../components/paymentMethodSubmit";
import { isRejected, SilentError, type VariablesOf } from "../../graphql";
import type { useUnconfirmedCancellation } from "../../hooks/useUnconfirmedCancellation";
import { showErrorAlert } from "../../utilities/errors";
import {
  CARD_DECLINED_TEXT,
  getActivePlan,
  getCurrentPlanName,
  getPlanRejectionText,
  isPlanOnSale,
  NOT_ON_SALE_TEXT,
  type SoldPlan,
  TRIAL_USED_TEXT,
} from "../../utilities/plans";
import type { Member, subscribeMutation } from "./Subscription.operations";

type PurchaseInput = VariablesOf<typeof subscribeMutation>["input"];

/**
 * Returns the plan that the page shows. If a link names a plan that isn't sold, this is the virtual plan. The
 * purchase button then only says that the plan from the link is no longer supported.
 */
export const parsePlanName = (planName: string): SoldPlan =>
  planName === "VIRTUAL_PLUS_VENUE" ? planName : "VIRTUAL";

export const createPurchaseInputs = ({
  instructorId,
  planName,
}: {
  instructorId?: number;
  planName: SoldPlan;
}): PurchaseInput => ({ plan: planName, ...(instructorId !== undefined && { instructorId }) });

const CANNOT_CHANGE_PLAN_TEXT = "Sorry, you cannot change your plan";

export const ENDS_CURRENT_PLAN_TEXT = "Buying this plan will end your current one right away.";

type Plan = NonNullable<Member["subscription"]>;

const { corporate, legacy } = GRAPHQL_ENUMS.STRIPE_PLANS;

/**
 * Returns whether buying the given plan would end the current one. Members can't change corporate and group
 * plans.
 */
export const wouldEndCurrentPlan = (plan: Plan | null | undefined, planName: string): boolean =>
  plan != null && getCurrentPlanName(plan) !== planName && plan.plan !== corporate && plan.plan !== legacy;

/** The offer as the member sees it on the page. */
type ShownOffer = {
  /** Whether the page says that the current plan will end. */
  isPlanEndShown: boolean;
  isTrialOffered: boolean;
  planName: string;
};

type Offer = { accessFlags: readonly string[]; error?: ErrorLike; user?: Member | null };

/** Returns a message that says why the member can't buy the plan, or undefined if they can. */
const getCannotBuyText = ({
  accessFlags,
  isPlanEndShown,
  isTrialOffered,
  planName,
  user,
}: Offer & ShownOffer): string | undefined => {
  const plan = getActivePlan(user);
  if (getCurrentPlanName(plan) === planName) return "You already have this plan";
  // Legacy plans are group plans. If the manager bought another plan, the whole group would lose theirs.
  if (plan?.plan === legacy) return CANNOT_CHANGE_PLAN_TEXT;
  if (!isPlanOnSale({ accessFlags, planName })) return NOT_ON_SALE_TEXT;
  if (isTrialOffered && user?.hasTrialedPreviously) return TRIAL_USED_TEXT;
  return !isPlanEndShown && wouldEndCurrentPlan(plan, planName) ? ENDS_CURRENT_PLAN_TEXT : undefined;
};

type VerifyOfferOptions = ShownOffer & {
  fetchOffer: () => Promise<Offer>;
  unconfirmedPayment: UnconfirmedPayment;
};

/**
 * Returns a function that refetches the offer before anything is cancelled or paid. The member may have
 * bought a plan elsewhere, or the plan may no longer be sold. The function resolves to null if the member
 * can't buy the plan.
 */
export const generateVerifyOffer =
  ({ fetchOffer, unconfirmedPayment, ...shownOffer }: VerifyOfferOptions) =>
  async (): Promise<Offer | null> => {
    const offer = await fetchOffer();
    const cannotBuyText = offer.error ? undefined : getCannotBuyText({ ...offer, ...shownOffer });
    if (offer.error) await showNotChargedAlert(offer.error, unconfirmedPayment);
    else if (cannotBuyText) alert(cannotBuyText);
    return offer.error || cannotBuyText ? null : offer;
  };

/**
 * Says that the current plan may have been cancelled. The member can't buy the new plan yet, because a late
 * cancellation would end the new plan as well.
 */
const showCancellationUnknownAlert = (tryAgain: () => void): void =>
  alert(
    "Your previous plan may have ended",
    "We haven’t received confirmation that it was cancelled. Please wait up to three minutes, then try again.",
    [
      { style: "cancel", text: "Not Now" },
      { onPress: tryAgain, text: "Try Again" },
    ],
  );

const CANCEL_REJECTIONS = ["User cannot cancel a corporate plan", "Dependents cannot cancel subscriptions"];

/**
 * Shows why the current plan couldn't be cancelled. Returns true if the member no longer has that plan, so
 * that they can buy the new one.
 */
const recoverFromCancelError = (error: ErrorLike, tryAgain: () => void): boolean => {
  if (error.message.includes("User is not a subscriber")) return true;
  if (CANCEL_REJECTIONS.some((text) => error.message.includes(text))) alert(CANNOT_CHANGE_PLAN_TEXT);
  else if (isRejected(error) || error instanceof SilentError) showErrorAlert(error);
  else showCancellationUnknownAlert(tryAgain);
  return false;
};

/**
 * Returns a function that buys a plan. If the member already has another plan, the function cancels that one
 * first.
 */
export const generatePurchase =
  ({
    cancelSubscription,
    verifyOffer,
    findUnconfirmedCancellation,
    purchase,
    tryAgain,
  }: {
    cancelSubscription: (plan: Plan) => Promise<{ error?: ErrorLike }>;
    verifyOffer: () => Promise<Offer | null>;
    findUnconfirmedCancellation: ReturnType<typeof useUnconfirmedCancellation>["findOutcome"];
    purchase: (isPlanChange: boolean) => Promise<unknown>;
    tryAgain: () => void;
  }) =>
  async (): Promise<void> => {
    const offer = await verifyOffer();
    if (!offer) return;
    const plan = getActivePlan(offer.user);
    const unconfirmedCancellation = await findUnconfirmedCancellation(plan);
    if (unconfirmedCancellation === "UNKNOWN") return showCancellationUnknownAlert(tryAgain);
    const { error } = plan ? await cancelSubscription(plan) : {};
    if (error && !recoverFromCancelError(error, tryAgain)) return;
    await purchase(Boolean(plan) || unconfirmedCancellation === "DONE");
  };

type PurchaseErrorOptions = {
  /** Whether the member has a card. If they don't, nothing can have been charged. */
  hasCard: boolean;
  /**
   * Whether the previous plan was cancelled for this purchase. Only the error message tells the member about
   * it.
   */
  isPlanChange: boolean;
  isSheetOpen: boolean;
  openSheet: () => void;
};

/**
 * Returns a function that shows why the purchase failed. When the card is first declined, the payment sheet
 * opens, so that the member can choose another card.
 */
export const generateHandlePurchaseError =
  ({ hasCard, isPlanChange, isSheetOpen, openSheet }: PurchaseErrorOptions) =>
  (error: ErrorLike): void => {
    const text = getPlanRejectionText(error);
    const planEndText = isPlanChange ? "Your previous plan has ended." : undefined;
    if (text) alert(text, planEndText);
    else if (!isRejected(error) && !hasCard) showErrorAlert(error);
    else if (!isRejected(error)) showPaymentUnknownAlert(error, planEndText);
    else if (isSheetOpen) alert(CARD_DECLINED_TEXT);
    else if (planEndText)
      alert(CARD_DECLINED_TEXT, planEndText, [{ text: "OK", onPress: openSheet }], { cancelable: false });
    else openSheet();
  };
