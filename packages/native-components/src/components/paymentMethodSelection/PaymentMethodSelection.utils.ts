import type { ResultOf } from "../../graphql";
import type { userQuery } from "./PaymentMethodSelection.operations";

export type PaymentMethod = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["paymentMethods"]
>[number];

/** Returns the member's cards, without their payment methods of other types. */
export const getCards = (paymentMethods?: readonly PaymentMethod[] | null): readonly PaymentMethod[] =>
  paymentMethods?.filter(({ type }) => (type ?? "card") === "card") ?? [];

/**
 * Returns the selection to start with: the default card or else the first one. Without stored cards, the
 * member enters a new one.
 */
export const getInitialSelection = (cards: readonly PaymentMethod[]) => {
  const card = cards.find(({ isDefault }) => isDefault) ?? cards[0];
  return { selectedPaymentMethod: card?.id ?? null, shouldUseNewPaymentMethod: !card };
};
