import type { ResultOf } from "../../graphql";
import type { userQuery } from "./PaymentMethodSelection.operations";

export type PaymentMethod = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["paymentMethods"]
>[number];

/** The list shows only cards, whatever else the member has stored. */
export const getCards = (paymentMethods?: readonly PaymentMethod[] | null): readonly PaymentMethod[] =>
  paymentMethods?.filter(({ type }) => (type ?? "card") === "card") ?? [];

/** What pays before the member chooses: the default card, else the first, and without any a new one. */
export const getInitialSelection = (cards: readonly PaymentMethod[]) => {
  const card = cards.find(({ isDefault }) => isDefault) ?? cards[0];
  return { selectedPaymentMethod: card?.id ?? null, shouldUseNewPaymentMethod: !card };
};
