import type { ResultOf } from "../../graphql";
import type { userQuery } from "./PaymentMethodSelection.operations";

export type PaymentMethod = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["paymentMethods"]
>[number];

/** Returns only the cards among a member's payment methods, which may also be of other types. */
export const getCards = (paymentMethods?: readonly PaymentMethod[] | null): readonly PaymentMethod[] =>
  paymentMethods?.filter(({ type }) => (type ?? "card") === "card") ?? [];

/**
 * Returns the initial selection: the default card or, if there is none, the first card. If no card is stored, a new one is
 * selected.
 */
export const getInitialSelection = (cards: readonly PaymentMethod[]) => {
  const card = cards.find(({ isDefault }) => isDefault) ?? cards[0];
  return { selectedPaymentMethod: card?.id ?? null, shouldUseNewPaymentMethod: !card };
};
