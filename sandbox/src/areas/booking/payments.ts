/** Cards and payments. No real money is charged. The id of a card decides whether its payments succeed. */

import type { Tables } from "../../backend/backend.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { day } from "../../backend/time.ts";
import type { StripeSubscriptionStatus } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import type { PaymentMethodRow } from "./records.ts";

type Card = Readonly<PaymentMethodRow>;

const visa = { cardBrand: "visa", cardLast4: "4242" };
/** The card processor's public test cards, by id. */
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

/**
 * Rejects the request if `paymentMethodId` isn't the id of a card, or if the card belongs to another user.
 */
const requireOwnCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  const owner = db.paymentMethods.get(paymentMethodId)?.userId ?? userId;
  if (!paymentMethodId.startsWith("pm_") || owner !== userId)
    rejectRequest(`No such token: ${paymentMethodId}`);
};

/**
 * Returns whether payments with the card succeed. The test card "customerFail" can be stored, but not
 * charged.
 */
const isChargeable = (paymentMethodId: string): boolean => !/declined|customerFail/i.test(paymentMethodId);

/** Rejects the request if the card can't be charged. `userId` is null for guests. */
export const requireChargeableCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  requireOwnCard(db, userId, paymentMethodId);
  if (!isChargeable(paymentMethodId)) rejectRequest("Your card was declined");
};

/** Rejects the request if the member has no billing account, or if the card can't be charged. */
export const requireChargeableMemberCard = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
) => {
  requireBillingAccount(member);
  requireChargeableCard(db, member.id, paymentMethodId);
};

/**
 * Charges the card for a subscription, and returns the subscription's new status. Rejects the request if the
 * card is declined. With the test card "customerFail", the request succeeds, but the status is "incomplete".
 */
export const getSubscriptionStatusAfterPayment = (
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

/**
 * Stores a card for the member. A card that is already stored isn't added again, but can become the default
 * card.
 */
export const storeCard = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
  isDefault: boolean,
) => {
  requireBillingAccount(member);
  requireOwnCard(db, member.id, paymentMethodId);
  if (/declined/i.test(paymentMethodId)) rejectRequest("Your card was declined");

  // Adds the member's id to the card's id, because several members can use the same test card. The id of a
  // stored card already contains it.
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

/** Returns whether a subscription gives access. Members keep their access while a payment is overdue. */
export const isSubscriptionActive = ({ status }: { status: StripeSubscriptionStatus }): boolean =>
  ["active", "past_due", "trialing", "unpaid"].includes(status);

type Period = { userId: number; cancelsAtPeriodEnd: boolean; endTime: number };

/**
 * Returns the new status and end time of a subscription whose billing period is over. A cancelled
 * subscription ends. For any other, the member's default card is charged.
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
