import { skipToken, useQuery } from "@apollo/client/react";
import { use, useEffect, useState } from "react";
import { useSelector } from "react-redux";
import { PaymentMethodSelectionContext } from "../../context/paymentMethodSelection";
import type { RootState } from "../../reduxStore";
import { PaymentMethodSelection } from "./PaymentMethodSelection";
import { userQuery } from "./PaymentMethodSelection.operations";
import { getCards, getSelectedCardId } from "./PaymentMethodSelection.utils";

type PaymentMethodSelectionDataLayerProps = {
  /** The card that pays becomes the member's default, so that it is always stored. */
  useAsDefaultPayment?: boolean;
};

export const PaymentMethodSelectionDataLayer = ({
  useAsDefaultPayment = false,
}: PaymentMethodSelectionDataLayerProps) => {
  const authorizedUserId = useSelector(({ user }: RootState) => user.authorizedUserId);
  const {
    resetPaymentMethodSelections,
    selectedPaymentMethod,
    setSelectedPaymentMethod,
    setShouldSaveNewCard,
    setShouldSetAsDefault,
    setShouldUseNewPaymentMethod,
    shouldSaveNewCard,
    shouldUseNewPaymentMethod,
  } = use(PaymentMethodSelectionContext);
  const { data, loading } = useQuery(
    userQuery,
    authorizedUserId == null ? skipToken : { variables: { input: { id: authorizedUserId } } },
  );
  const isLoading = loading && !data;
  const cards = getCards(data?.user?.paymentMethods);
  const hasCards = cards.length > 0;
  // Until the member presses a card, a newer answer may name another one as the default.
  const [pressedCardId, setPressedCardId] = useState<string | null>(null);
  const selectedCardId = getSelectedCardId({ cards, pressedCardId });

  useEffect(() => resetPaymentMethodSelections, []);
  useEffect(() => setShouldSetAsDefault(useAsDefaultPayment), [useAsDefaultPayment]);
  // Chosen again after a reset from elsewhere; never against what a screen above this one has chosen.
  useEffect(() => setSelectedPaymentMethod(selectedCardId), [selectedCardId, selectedPaymentMethod === null]);
  // Whoever types in a new card goes on with it when a list that was there before changes.
  useEffect(() => {
    if (!isLoading) setShouldUseNewPaymentMethod(!hasCards);
  }, [hasCards, isLoading]);

  return (
    <PaymentMethodSelection
      cards={cards}
      isLoading={isLoading}
      isSaveCardShown={!useAsDefaultPayment}
      selectedPaymentMethod={selectedCardId}
      setSelectedPaymentMethod={setPressedCardId}
      setShouldSaveNewCard={setShouldSaveNewCard}
      setShouldUseNewPaymentMethod={setShouldUseNewPaymentMethod}
      shouldSaveNewCard={shouldSaveNewCard}
      shouldUseNewPaymentMethod={shouldUseNewPaymentMethod || !hasCards}
    />
  );
};
