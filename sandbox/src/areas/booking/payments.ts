/** Cards and payments. No money moves: the id of a card decides whether its payments succeed. */

import type { Tables } from "../../backend/backend.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { day } from "../../backend/time.ts";
import type { StripeSubscriptionStatus } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import type { PaymentMethodRow } from "./records.ts";

type Card = Readonly<PaymentMethodRow>;

/** The brands and last digits of the card processor's public test cards. */
const visa = { cardBrand: "visa", cardLast4: "4242" };
const testCards: Record<string, typeof visa> = {
  pm_card_visa: visa,
  pm_card_visa_debit: { cardBrand: "visa", cardLast4: "5556" },
  pm_card_mastercard: { cardBrand: "mastercard", cardLast4: "4444" },
  pm_card_amex: { cardBrand: "amex", cardLast4: "0005" },
  pm_card_discover: { cardBrand: "discover", cardLast4: "1117" },
  pm_card_chargeCustomerFail: { cardBrand: "visa", cardLast4: "0341" },
};

const requireBillingAccount = ({ hasBillingAccount }: Readonly<UserRow>) => {
  if (!hasBillingAccount) rejectRequest("User does not have payment account");
};

/** Rejects ids that the card processor never issued, and cards of other users. */
const requireOwnCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  const owner = db.paymentMethods.get(paymentMethodId)?.userId ?? userId;
  if (!paymentMethodId.startsWith("pm_") || owner !== userId)
    rejectRequest(`No such token: ${paymentMethodId}`);
};

/**
 * Returns whether payments with the card succeed. They always fail for the test card "customerFail", which can still be stored.
 */
const isChargeable = (paymentMethodId: string): boolean => !/declined|customerFail/i.test(paymentMethodId);

/** Rejects cards that can't be charged. `userId` is null for guests. */
export const requireChargeableCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  requireOwnCard(db, userId, paymentMethodId);
  if (!isChargeable(paymentMethodId)) rejectRequest("Your card was declined");
};

/** Like `requireChargeableCard`, but for a signed-in member, who pays from a billing account. */
export const requireChargeableMemberCard = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
) => {
  requireBillingAccount(member);
  requireChargeableCard(db, member.id, paymentMethodId);
};

/**
 * Charges the first payment of a subscription. With the test card "customerFail", the payment fails, but the request
 * isn't rejected: the subscription starts as "incomplete".
 */
export const getInitialSubscriptionStatus = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
): "active" | "incomplete" => {
  if (!/customerFail/i.test(paymentMethodId)) {
    requireChargeableMemberCard(db, member, paymentMethodId);
    return "active";
  }
  requireBillingAccount(member);
  requireOwnCard(db, member.id, paymentMethodId);
  return "incomplete";
};

export const findDefaultCard = (db: Tables, userId: number): Card | undefined =>
  db.paymentMethods.findBy("userId", userId).find(({ isDefault }) => isDefault);

/** Stores a card. If the card is already stored, it can only become the default. */
export const storeCard = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
  isDefault: boolean,
) => {
  requireBillingAccount(member);
  requireOwnCard(db, member.id, paymentMethodId);
  if (/declined/i.test(paymentMethodId)) rejectRequest("Your card was declined");

  // A test card has the same id for all users. So the stored card gets the user's id as a suffix.
  const id = db.paymentMethods.get(paymentMethodId) ? paymentMethodId : `${paymentMethodId}_${member.id}`;
  const previous = findDefaultCard(db, member.id);
  if (isDefault && previous) db.paymentMethods.update(previous.id, { isDefault: false });
  if (db.paymentMethods.get(id)) {
    if (isDefault) db.paymentMethods.update(id, { isDefault });
    return;
  }
  db.paymentMethods.insert({
    id,
    userId: member.id,
    isDefault,
    type: "card",
    ...(testCards[paymentMethodId] ?? visa),
    cardExpirationMonth: 12,
    cardExpirationYear: 2034,
  });
};

/** The length of a billing period, for plans and for subscriptions to instructors. */
export const billingPeriod = 30 * day;

/** Returns whether a subscription gives access. It still does while a payment is overdue, because the payment will be retried. */
export const isSubscriptionActive = ({ status }: { status: StripeSubscriptionStatus }): boolean =>
  ["active", "past_due", "trialing", "unpaid"].includes(status);

type Period = { userId: number; cancelsAtPeriodEnd: boolean; endTime: number };

/**
 * Returns the next status and end time of a subscription whose period is over. A cancelled subscription ends. For all
 * others, the next period is charged.
 */
export const getNextPeriod = (
  db: Tables,
  { userId, cancelsAtPeriodEnd, endTime }: Period,
  now: number,
): { status: StripeSubscriptionStatus; endTime: number } => {
  if (cancelsAtPeriodEnd) return { status: "canceled", endTime };
  const card = findDefaultCard(db, userId);
  const periods = Math.floor((now - endTime) / billingPeriod) + 1;
  return {
    status: card && isChargeable(card.id) ? "active" : "past_due",
    endTime: endTime + periods * billingPeriod,
  };
};
