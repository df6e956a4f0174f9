import type { ErrorLike } from "@apollo/client";
import { settings } from "@quorvale/device";
import { REJECTED_WITHOUT_REASON } from "../../graphql";
import { getActivePlan } from "./plans";

export const NOT_ON_SALE =
  "Sorry, this plan is no longer supported. Please update your app version to view the most up-to-date plans.";

/** What the server's refusals to sell a plan mean, by a part of their text. */
const REFUSALS = [
  [
    "User already has active subscription",
    `Whoops! It looks like you already have an active subscription. Please contact us at ${settings.SUPPORT_EMAIL} for more help.`,
  ],
  ["Invalid plan selected", NOT_ON_SALE],
] as const;

/** For whoever was still promised one. */
export const TRIAL_IS_OVER = "You have already had your free trial. This plan is charged at once.";

export const CARD_DECLINED = "There was an issue processing your transaction. Please use a different card.";

/** What the refusals of cards mean, by a part of their text. One without funds or an expired one isn't called "declined". */
export const CARD_DECLINE_TEXTS = [
  ["declined", "Card declined. Please try again or try a new card."],
  ["card", CARD_DECLINED],
] as const;

/** For a purchase without an answer. */
export const OUTCOME_UNKNOWN =
  "We don’t know whether your payment went through: your card may have been charged. Please check your connection and look here again.";

/** Absent when the refusal has to do with the card. */
export const getRejectionText = (error: ErrorLike): string | undefined =>
  REFUSALS.find(([text]) => error.message.includes(text))?.[1];

/**
 * The outcome of buying a subscription. When its first payment fails, the answer may have no error and bring one that doesn't
 * run: that is a refused card.
 */
export const getPurchaseOutcome = <Member>(
  outcome: { error?: ErrorLike; record?: Member },
  findRunning: (member: Member) => unknown,
): { error?: ErrorLike } =>
  outcome.record && !findRunning(outcome.record) ? { error: new Error(REJECTED_WITHOUT_REASON) } : outcome;

/** Whether a member's plan is gone, or ends with its period. */
export const getIsCancelled = (member: {
  readonly subscription: {
    readonly cancelsAtPeriodEnd: boolean | null;
    readonly status: string | null;
  } | null;
}): boolean => {
  const plan = getActivePlan(member);
  return plan?.cancelsAtPeriodEnd ?? plan === null;
};
