import type { ResultOf } from "../../graphql";
import type { userQuery } from "./PaymentMethodSelection.operations";

export type PaymentMethod = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["paymentMethods"]
>[number];

/** The list shows only cards, whatever else the member has stored. */
export const getCards = (paymentMethods?: readonly PaymentMethod[] | null): readonly PaymentMethod[] =>
  paymentMethods?.filter(({ type }) => (type ?? "card") === "card") ?? [];

/** The card that pays: the pressed one as long as the list shows it, else the default one, else the first. */
export const getSelectedCardId = ({
  cards,
  pressedCardId,
}: {
  cards: readonly PaymentMethod[];
  pressedCardId: string | null;
}): string | null =>
  (cards.find(({ id }) => id === pressedCardId) ?? cards.find(({ isDefault }) => isDefault) ?? cards[0])
    ?.id ?? null;
