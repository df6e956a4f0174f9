/** Cards and payments. No real money is charged: the id of a card decides whether its payments succeed. */

import type { Tables } from "../../backend/backend.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { day } from "../../backend/time.ts";
import type { StripeSubscriptionStatus } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import type { PaymentMethodRow } from "./records.ts";

type Card = Readonly<PaymentMethodRow>;

/** The brand and the last four digits of each of the card processor's public test cards. */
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

/** Rejects the request if `paymentMethodId` isn't the id of a card, or if the card belongs to another user. */
const requireOwnCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  const owner = db.paymentMethods.get(paymentMethodId)?.userId ?? userId;
  if (!paymentMethodId.startsWith("pm_") || owner !== userId)
    rejectRequest(`No such token: ${paymentMethodId}`);
};

/**
 * Returns whether payments with the card succeed. They fail for declined cards, and for the test card "customerFail".
 * Unlike declined cards, this test card can be stored.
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
 * Charges the card for a subscription, and returns the status that the subscription gets. Rejects the request if the
 * card is declined. The test card "customerFail" is an exception: its payment fails, but the request succeeds with the
 * status "incomplete".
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
 * Stores a card for the member. A card that is already stored isn't added again, but `isDefault` still makes it the
 * default card.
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

  // Several members can add the same test card, but each stored card needs an id of its own. So the member's id is
  // appended, unless the given id already belongs to a stored card.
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

/**
 * Returns whether a subscription gives access. An overdue payment doesn't end the access, because the payment will be
 * retried.
 */
export const isSubscriptionActive = ({ status }: { status: StripeSubscriptionStatus }): boolean =>
  ["active", "past_due", "trialing", "unpaid"].includes(status);

type Period = { userId: number; cancelsAtPeriodEnd: boolean; endTime: number };

/**
 * Returns the new status and end time of a subscription whose billing period is over. If the subscription was
 * cancelled, it ends. If not, the member's default card is charged for the next period.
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
