import type { ErrorLike } from "@apollo/client";
import { settings } from "@quorvale/device";
import { REJECTED_WITHOUT_REASON } from "../../graphql";
import { getActivePlan } from "./plans";

export const NOT_ON_SALE_TEXT =
  "Sorry, this plan is no longer supported. Please update your app version to view the most up-to-date plans.";

/** What the server's refusals to sell a plan mean, by a part of their text. */
const REJECTION_TEXTS = [
  [
    "User already has active subscription",
    `Whoops! It looks like you already have an active subscription. Please contact us at ${settings.SUPPORT_EMAIL} for more help.`,
  ],
  ["Invalid plan selected", NOT_ON_SALE_TEXT],
] as const;

/** For whoever was still promised one. */
export const TRIAL_USED_TEXT = "You have already had your free trial. This plan is charged at once.";

export const CARD_DECLINED_TEXT =
  "There was an issue processing your transaction. Please use a different card.";

/** What the refusals of cards mean, by a part of their text. One without funds or an expired one isn't called "declined". */
export const CARD_DECLINE_TEXTS = [
  ["declined", "Card declined. Please try again or try a new card."],
  ["card", CARD_DECLINED_TEXT],
] as const;

/** For a purchase without an answer. */
export const PAYMENT_UNKNOWN_TEXT =
  "We don’t know whether your payment went through: your card may have been charged. Please check your connection and look here again.";

/** Absent when the refusal has to do with the card. */
export const getPlanRejectionText = (error: ErrorLike): string | undefined =>
  REJECTION_TEXTS.find(([text]) => error.message.includes(text))?.[1];

/**
 * The outcome of buying a subscription. When its first payment fails, the answer may have no error and bring one that doesn't
 * run: that is a refused card.
 */
export const verifyPurchase = <Member>(
  outcome: { error?: ErrorLike; record?: Member },
  findActivePlan: (member: Member) => unknown,
): { error?: ErrorLike } =>
  outcome.record && !findActivePlan(outcome.record) ? { error: new Error(REJECTED_WITHOUT_REASON) } : outcome;

/** Whether a member's plan is gone, or ends with its period. */
export const isPlanCancelled = (member: {
  readonly subscription: {
    readonly cancelsAtPeriodEnd: boolean | null;
    readonly status: string | null;
  } | null;
}): boolean => {
  const plan = getActivePlan(member);
  return plan?.cancelsAtPeriodEnd ?? plan === null;
};
