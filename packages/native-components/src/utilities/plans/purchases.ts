import type { ErrorLike } from "@apollo/client";
import { settings } from "@quorvale/device";
import { REJECTED_WITHOUT_REASON } from "../../graphql";
import { getActivePlan } from "./plans";

export const NOT_ON_SALE_TEXT =
  "Sorry, this plan is no longer supported. Please update your app version to view the most up-to-date plans.";

/**
 * What to tell the member if the server rejects the purchase of a plan. Each entry contains a part of the
 * server's error message, and the text to show.
 */
const REJECTION_TEXTS = [
  [
    "User already has active subscription",
    `Whoops! It looks like you already have an active subscription. Please contact us at ${settings.SUPPORT_EMAIL} for more help.`,
  ],
  ["Invalid plan selected", NOT_ON_SALE_TEXT],
] as const;

/**
 * Shown if the screen has offered a free trial, but the server reports that the member has already had one.
 */
export const TRIAL_USED_TEXT =
  "You’ve already used your free trial. If you buy this plan, you’ll be charged right away.";

export const CARD_DECLINED_TEXT =
  "There was an issue processing your transaction. Please use a different card.";

/**
 * Whether the server's error message is about a card. Only whole words count, because a class may be called
 * "Cardio".
 */
export const isCardError = ({ message }: ErrorLike): boolean => /\bcards?\b/i.test(message);

/**
 * Returns what to tell the member if their card was declined, or undefined for other errors. The messages for
 * cards that have expired or lack funds don't contain "declined".
 */
export const getCardDeclineText = (error: ErrorLike): string | undefined => {
  if (error.message.includes("declined")) return "Card declined. Please try again or try a new card.";
  return isCardError(error) ? CARD_DECLINED_TEXT : undefined;
};

/** Shown if a payment got no response. */
export const PAYMENT_UNKNOWN_TEXT =
  "We’re not sure if your payment went through. Your card may have been charged. Please check your connection, then come back here to find out.";

/**
 * Returns the text to show if the server rejects the purchase of a plan. Returns undefined for other errors,
 * such as a declined card.
 */
export const getPlanRejectionText = (error: ErrorLike): string | undefined =>
  REJECTION_TEXTS.find(([text]) => error.message.includes(text))?.[1];

/**
 * Returns an error if the new subscription isn't active after a purchase. When a card is declined, the server
 * may return an inactive subscription instead of an error.
 */
export const verifyPurchase = <Member>(
  outcome: { error?: ErrorLike; record?: Member },
  findActivePlan: (member: Member) => unknown,
): { error?: ErrorLike } =>
  outcome.record && !findActivePlan(outcome.record) ? { error: new Error(REJECTED_WITHOUT_REASON) } : outcome;

/**
 * Whether the member has cancelled their plan. It may still be active until the end of the current period.
 * Also true if the member has no active plan.
 */
export const isPlanCancelled = (member: {
  readonly subscription: {
    readonly cancelsAtPeriodEnd: boolean | null;
    readonly status: string | null;
  } | null;
}): boolean => {
  const plan = getActivePlan(member);
  return plan?.cancelsAtPeriodEnd ?? plan === null;
};
