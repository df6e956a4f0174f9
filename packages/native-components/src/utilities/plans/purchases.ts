import type { ErrorLike } from "@apollo/client";
import { settings } from "@quorvale/device";
import { REJECTED_WITHOUT_REASON } from "../../graphql";
import { getActivePlan } from "./plans";

export const NOT_ON_SALE_TEXT =
  "Sorry, this plan is no longer supported. Please update your app version to view the most up-to-date plans.";

/** Texts to show when the server rejects the purchase of a plan, each with a part of the server's message. */
const REJECTION_TEXTS = [
  [
    "User already has active subscription",
    `Whoops! It looks like you already have an active subscription. Please contact us at ${settings.SUPPORT_EMAIL} for more help.`,
  ],
  ["Invalid plan selected", NOT_ON_SALE_TEXT],
] as const;

/** Shown if the screen still offered a free trial that the member has already had. */
export const TRIAL_USED_TEXT =
  "You’ve already used your free trial. If you buy this plan, you’ll be charged right away.";

export const CARD_DECLINED_TEXT =
  "There was an issue processing your transaction. Please use a different card.";

/**
 * Texts to show for declined cards, each with a part of the server's message. If a card has expired or lacks funds, that
 * message doesn't contain "declined".
 */
export const CARD_DECLINE_TEXTS = [
  ["declined", "Card declined. Please try again or try a new card."],
  ["card", CARD_DECLINED_TEXT],
] as const;

/** For a payment that got no response. */
export const PAYMENT_UNKNOWN_TEXT =
  "We’re not sure if your payment went through. Your card may have been charged. Please check your connection, then come back here to find out.";

/** Returns undefined if the card is the reason for the rejection. */
export const getPlanRejectionText = (error: ErrorLike): string | undefined =>
  REJECTION_TEXTS.find(([text]) => error.message.includes(text))?.[1];

/**
 * Adds an error to the outcome of buying a subscription if the new subscription isn't active. That means that the card was
 * declined: when the first payment fails, the server may return an inactive subscription instead of an error.
 */
export const verifyPurchase = <Member>(
  outcome: { error?: ErrorLike; record?: Member },
  findActivePlan: (member: Member) => unknown,
): { error?: ErrorLike } =>
  outcome.record && !findActivePlan(outcome.record) ? { error: new Error(REJECTED_WITHOUT_REASON) } : outcome;

/** Whether the member has no active plan, or one that ends after the current period. */
export const isPlanCancelled = (member: {
  readonly subscription: {
    readonly cancelsAtPeriodEnd: boolean | null;
    readonly status: string | null;
  } | null;
}): boolean => {
  const plan = getActivePlan(member);
  return plan?.cancelsAtPeriodEnd ?? plan === null;
};
