import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { tellNotCharged } from "../../components/paymentMethodSubmit";
import { isRefused, type VariablesOf } from "../../graphql";
import { tellFailure } from "../../utilities/failures";
import {
  CARD_REFUSED,
  getCurrentPlanName,
  getIsOnSale,
  getRefusalText,
  NOT_ON_SALE,
  type SoldPlan,
  TRIAL_IS_OVER,
} from "../../utilities/plans";
import type { Member, subscribeMutation } from "./Subscription.operations";

type PurchaseInput = VariablesOf<typeof subscribeMutation>["input"];

/** A link may name a plan that isn't sold: it shows the virtual one, and can't be bought. */
export const getShownPlan = (planName: string): SoldPlan =>
  planName === "VIRTUAL_PLUS_VENUE" ? planName : "VIRTUAL";

export const createPurchaseInputs = ({
  instructorId,
  planName,
}: {
  instructorId?: number;
  planName: SoldPlan;
}): PurchaseInput => ({ plan: planName, ...(instructorId !== undefined && { instructorId }) });

type Offer = { accessFlags: readonly string[]; error?: ErrorLike; user?: Member | null };

/** Says why the plan can't be bought. Without an answer, the plan is for sale. */
const getObstacle = ({
  accessFlags,
  isTrialOffered,
  planName,
  user,
}: Offer & { isTrialOffered: boolean; planName: string }): string | undefined => {
  if (getCurrentPlanName(user?.subscription) === planName) return "You already have this plan";
  if (!getIsOnSale({ accessFlags, planName })) return NOT_ON_SALE;
  return isTrialOffered && user?.hasTrialedPreviously ? TRIAL_IS_OVER : undefined;
};

type ConfirmOptions = { findOffer: () => Promise<Offer>; isTrialOffered: boolean; planName: string };

/**
 * Asks once more before anything is cancelled or paid: since the screen opened, the member may have got a plan elsewhere,
 * and the plan may have been withdrawn. Gives the offer when it holds.
 */
export const generateConfirmOffer =
  ({ findOffer, isTrialOffered, planName }: ConfirmOptions) =>
  async (): Promise<Offer | null> => {
    const offer = await findOffer();
    const obstacle = offer.error ? undefined : getObstacle({ ...offer, isTrialOffered, planName });
    if (offer.error) tellNotCharged(offer.error);
    else if (obstacle) alert(obstacle);
    return offer.error || obstacle ? null : offer;
  };

const MAY_HAVE_ENDED = "Your previous plan may have ended. Please check your connection and look here again.";
const UNCHANGEABLE = ["User cannot cancel a corporate plan", "Dependents cannot cancel subscriptions"];

/** Tells why the current plan couldn't be cancelled. Answers whether it is gone all the same. */
const handleCancelError = (error: ErrorLike): boolean => {
  if (error.message.includes("User is not a subscriber")) return true;
  if (UNCHANGEABLE.some((text) => error.message.includes(text))) alert("Sorry, you cannot change your plan");
  else tellFailure(error, undefined, isRefused(error) ? undefined : MAY_HAVE_ENDED);
  return false;
};

/** Whoever has a plan changes it: the old one ends before the new one is bought. */
export const generatePurchase =
  ({
    cancelSubscription,
    confirmOffer,
    purchase,
  }: {
    cancelSubscription: () => Promise<{ error?: ErrorLike }>;
    confirmOffer: () => Promise<Offer | null>;
    purchase: (isChange: boolean) => Promise<unknown>;
  }) =>
  async (): Promise<void> => {
    const offer = await confirmOffer();
    if (!offer) return;
    const isChange = Boolean(offer.user?.subscription);
    const { error } = isChange ? await cancelSubscription() : {};
    if (!error || handleCancelError(error)) await purchase(isChange);
  };

type PurchaseErrorOptions = {
  /** The plan that the member had is gone, and nothing else says so. */
  isChange: boolean;
  isSheetOpen: boolean;
  openSheet: () => void;
};

/** A first refusal that has to do with the card asks for another one. */
export const generateHandlePurchaseError =
  ({ isChange, isSheetOpen, openSheet }: PurchaseErrorOptions) =>
  (error: ErrorLike): void => {
    const text = getRefusalText(error);
    const ending = isChange ? "Your previous plan has ended." : undefined;
    if (text) alert(text, ending);
    else if (!isRefused(error)) tellFailure(error, undefined, ending);
    else if (isSheetOpen) alert(CARD_REFUSED);
    else if (ending) alert(CARD_REFUSED, ending, [{ text: "OK", onPress: openSheet }], { cancelable: false });
    else openSheet();
  };
