import type { ResultOf } from "../../graphql";
import type { userQuery } from "./PaymentMethodSelection.operations";

export type PaymentMethod = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["paymentMethods"]
>[number];

/** Returns only the cards, because members may also have stored other payment methods. */
export const getCards = (paymentMethods?: readonly PaymentMethod[] | null): readonly PaymentMethod[] =>
  paymentMethods?.filter(({ type }) => (type ?? "card") === "card") ?? [];

/** Returns the initial selection: the default card, otherwise the first one, or a new card if none is stored. */
export const getInitialSelection = (cards: readonly PaymentMethod[]) => {
  const card = cards.find(({ isDefault }) => isDefault) ?? cards[0];
  return { selectedPaymentMethod: card?.id ?? null, shouldUseNewPaymentMethod: !card };
};
