/** Cards and what is paid with them. No money moves: the id of a card tells whether it would pay. */

import type { Tables } from "../../backend/backend.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { day } from "../../backend/time.ts";
import type { StripeSubscriptionStatus } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import type { PaymentMethodRow } from "./records.ts";

type Card = Readonly<PaymentMethodRow>;

/** What is printed on the card processor's public test cards. */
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

/** Refuses what the card processor never gave out, and the card of somebody else. */
const requireOwnCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  const owner = db.paymentMethods.get(paymentMethodId)?.userId ?? userId;
  if (!paymentMethodId.startsWith("pm_") || owner !== userId)
    rejectRequest(`No such token: ${paymentMethodId}`);
};

/** One of the test cards can be stored and then never pays. */
const isChargeable = (paymentMethodId: string): boolean => !/declined|customerFail/i.test(paymentMethodId);

/** Everything that is paid goes through here; a guest has no user id. */
export const requireChargeableCard = (db: Tables, userId: number | null, paymentMethodId: string) => {
  requireOwnCard(db, userId, paymentMethodId);
  if (!isChargeable(paymentMethodId)) rejectRequest("Your card was declined");
};

/** `requireChargeableCard` for a member who is signed in and so pays from a billing account. */
export const requireChargeableMemberCard = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
) => {
  requireBillingAccount(member);
  requireChargeableCard(db, member.id, paymentMethodId);
};

/** Charges a subscription for the first time. The test card that never pays isn't refused: it leaves the subscription unpaid. */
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

/** Stores a card. One that is stored already can only become the default. */
export const storeCard = (
  db: Tables,
  member: Readonly<UserRow>,
  paymentMethodId: string,
  isDefault: boolean,
) => {
  requireBillingAccount(member);
  requireOwnCard(db, member.id, paymentMethodId);
  if (/declined/i.test(paymentMethodId)) rejectRequest("Your card was declined");

  // Everybody's test card has the same id until it is stored.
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

/** What a subscription is billed for at once: to a plan or to an instructor. */
export const billingPeriod = 30 * day;

/** Whether a subscription gives what it was bought for. A late payment is asked for again before it ends. */
export const isSubscriptionActive = ({ status }: { status: StripeSubscriptionStatus }): boolean =>
  ["active", "past_due", "trialing", "unpaid"].includes(status);

type Period = { userId: number; cancelsAtPeriodEnd: boolean; endTime: number };

/** What becomes of a running subscription at the end of its period: it ends, or the next period is charged. */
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
