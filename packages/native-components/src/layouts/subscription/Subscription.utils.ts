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

/** A link may name a plan that isn't sold: it shows the virtual one, and can't be bought. */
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

export const ENDS_CURRENT_PLAN_TEXT = "Buying this plan ends your current one at once.";

type Plan = NonNullable<Member["subscription"]>;

const { corporate, legacy } = GRAPHQL_ENUMS.STRIPE_PLANS;

/** Whether the member has another plan than the one that is bought, and can change it. */
export const wouldEndCurrentPlan = (plan: Plan | null | undefined, planName: string): boolean =>
  plan != null && getCurrentPlanName(plan) !== planName && plan.plan !== corporate && plan.plan !== legacy;

/** What the page says. */
type ShownOffer = {
  /** That the present plan ends. */
  isPlanEndShown: boolean;
  isTrialOffered: boolean;
  planName: string;
};

type Offer = { accessFlags: readonly string[]; error?: ErrorLike; user?: Member | null };

/** Says why the plan can't be bought. Without an answer, the plan is for sale. */
const getPurchaseBlocker = ({
  accessFlags,
  isPlanEndShown,
  isTrialOffered,
  planName,
  user,
}: Offer & ShownOffer): string | undefined => {
  const plan = getActivePlan(user);
  if (getCurrentPlanName(plan) === planName) return "You already have this plan";
  // Its manager may cancel it, and would end it for the whole group.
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
 * Asks once more before anything is cancelled or paid: since the screen opened, the member may have got a plan elsewhere,
 * and the plan may have been withdrawn. Gives the offer when it holds.
 */
export const generateVerifyOffer =
  ({ fetchOffer, unconfirmedPayment, ...shownOffer }: VerifyOfferOptions) =>
  async (): Promise<Offer | null> => {
    const offer = await fetchOffer();
    const purchaseBlocker = offer.error ? undefined : getPurchaseBlocker({ ...offer, ...shownOffer });
    if (offer.error) await showNotChargedAlert(offer.error, unconfirmedPayment);
    else if (purchaseBlocker) alert(purchaseBlocker);
    return offer.error || purchaseBlocker ? null : offer;
  };

/** A cancellation that is still to come would end the new plan. */
const showCancellationUnknownAlert = (tryAgain: () => void): void =>
  alert(
    "Your previous plan may have ended",
    "No answer came when it was cancelled. You can buy the new one as soon as we know, in three minutes at the latest.",
    [
      { style: "cancel", text: "Not Now" },
      { onPress: tryAgain, text: "Try Again" },
    ],
  );

const CANCEL_REJECTIONS = ["User cannot cancel a corporate plan", "Dependents cannot cancel subscriptions"];

/** Tells why the current plan couldn't be cancelled. Answers whether it is gone all the same. */
const handleCancelError = (error: ErrorLike, tryAgain: () => void): boolean => {
  if (error.message.includes("User is not a subscriber")) return true;
  if (CANCEL_REJECTIONS.some((text) => error.message.includes(text))) alert(CANNOT_CHANGE_PLAN_TEXT);
  else if (isRejected(error) || error instanceof SilentError) showErrorAlert(error);
  else showCancellationUnknownAlert(tryAgain);
  return false;
};

/** Whoever has a plan changes it: the old one ends before the new one is bought. */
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
    purchase: (isChange: boolean) => Promise<unknown>;
    tryAgain: () => void;
  }) =>
  async (): Promise<void> => {
    const offer = await verifyOffer();
    if (!offer) return;
    const plan = getActivePlan(offer.user);
    const unconfirmedCancellation = await findUnconfirmedCancellation(plan);
    if (unconfirmedCancellation === "UNKNOWN") return showCancellationUnknownAlert(tryAgain);
    const { error } = plan ? await cancelSubscription(plan) : {};
    if (error && !handleCancelError(error, tryAgain)) return;
    await purchase(Boolean(plan) || unconfirmedCancellation === "DONE");
  };

type PurchaseErrorOptions = {
  /** Without one nothing can have been charged. */
  hasCard: boolean;
  /** The plan that the member had is gone, and nothing else says so. */
  isChange: boolean;
  isSheetOpen: boolean;
  openSheet: () => void;
};

/** A first refusal that has to do with the card asks for another one. */
export const generateHandlePurchaseError =
  ({ hasCard, isChange, isSheetOpen, openSheet }: PurchaseErrorOptions) =>
  (error: ErrorLike): void => {
    const text = getPlanRejectionText(error);
    const planEndText = isChange ? "Your previous plan has ended." : undefined;
    if (text) alert(text, planEndText);
    else if (!isRejected(error) && !hasCard) showErrorAlert(error);
    else if (!isRejected(error)) showPaymentUnknownAlert(error, planEndText);
    else if (isSheetOpen) alert(CARD_DECLINED_TEXT);
    else if (planEndText)
      alert(CARD_DECLINED_TEXT, planEndText, [{ text: "OK", onPress: openSheet }], { cancelable: false });
    else openSheet();
  };
