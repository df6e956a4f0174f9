import type { CardFieldHandle } from "@quorvale/device";
import { useEffect, useEffectEvent, useRef } from "react";
import { usePaymentMethodSelection } from "../../context/paymentMethodSelection";
import { networkOnly } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { CardFieldStyleProps } from "./CreditCardInput";
import { PaymentMethodSelection } from "./PaymentMethodSelection";
import { userQuery } from "./PaymentMethodSelection.operations";
import { getCards, getInitialSelection } from "./PaymentMethodSelection.utils";

type PaymentMethodSelectionProps = CardFieldStyleProps & {
  /**
   * Keeps the selected card when this component unmounts, for a screen that shows the cards again later. Such
   * a screen has to call `removeSelection` when it closes.
   */
  shouldKeepSelection?: boolean;
  /** Whether the card is being charged. A loading box then replaces the cards. */
  isSending?: boolean;
  /** Whether the selected card becomes the member's default. A new card is then always stored. */
  useAsDefaultPayment?: boolean;
};

const UserPaymentMethodSelection = ({
  shouldKeepSelection = false,
  isSending = false,
  useAsDefaultPayment = false,
  ...cardFieldProps
}: PaymentMethodSelectionProps) => {
  const {
    changeSelection,
    isPaying,
    removeSelection,
    selectedPaymentMethod,
    shouldSaveNewCard,
    shouldUseNewPaymentMethod,
  } = usePaymentMethodSelection();
  const cardField = useRef<CardFieldHandle>(null);
  const isGuest = useAuthorizedUserId() === null;
  const { data, loading, refetch } = useMemberQuery(userQuery, networkOnly);
  const { retained: paymentMethods, isLoading } = useRetainedData(data?.user?.paymentMethods, { loading });
  const cards = getCards(paymentMethods);
  const areCardsKnown = isGuest || paymentMethods !== undefined;
  const isCardChosen = shouldUseNewPaymentMethod || selectedPaymentMethod !== null;

  const initializeSelection = useEffectEvent(() => {
    changeSelection({ paymentSelectionRef: cardField });
    return shouldKeepSelection ? undefined : removeSelection;
  });
  useEffect(() => initializeSelection(), []);
  const updateShouldSetAsDefault = useEffectEvent(() =>
    changeSelection({ shouldSetAsDefault: useAsDefaultPayment }),
  );
  useEffect(() => updateShouldSetAsDefault(), [useAsDefaultPayment]);
  const selectInitialCard = useEffectEvent(() => changeSelection(getInitialSelection(cards)));
  // Selects a card once the stored cards have loaded. After that, only the member changes the selection.
  useEffect(() => {
    if (areCardsKnown && !isCardChosen) selectInitialCard();
  }, [areCardsKnown, isCardChosen]);

  return (
    <PaymentMethodSelection
      areCardsKnown={areCardsKnown}
      cardField={cardField}
      cards={cards}
      changeSelection={changeSelection}
      // Keeps the card field visible while the member enters a new card, even if the stored cards are still
      // loading.
      isLoading={isLoading && !shouldUseNewPaymentMethod}
      isPaying={isPaying}
      isSaveCardShown={!useAsDefaultPayment}
      isSending={isSending}
      cardFieldProps={cardFieldProps}
      onRetry={() => void refetch()}
      selectedPaymentMethod={selectedPaymentMethod}
      shouldSaveNewCard={shouldSaveNewCard}
      shouldUseNewPaymentMethod={shouldUseNewPaymentMethod}
    />
  );
};

/**
 * The `key` resets the selection when another user logs in. They must not pay with the previous user's card.
 */
export const PaymentMethodSelectionDataLayer = (props: PaymentMethodSelectionProps) => (
  <UserPaymentMethodSelection {...props} key={useAuthorizedUserId()} />
);
