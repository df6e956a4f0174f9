import { use, useEffect, useState } from "react";
import { PaymentMethodSelectionContext } from "../../context/paymentMethodSelection";
import { useMemberQuery } from "../../hooks/member";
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
  const { data, loading } = useMemberQuery(userQuery);
  const cards = getCards(data?.user?.paymentMethods);
  // Until the member presses a card, a newer answer may name another one as the default.
  const [pressedCardId, setPressedCardId] = useState<string | null>(null);
  const selectedCardId = getSelectedCardId({ cards, pressedCardId });

  useEffect(() => resetPaymentMethodSelections, []);
  useEffect(() => setShouldSetAsDefault(useAsDefaultPayment), [useAsDefaultPayment]);
  // Chosen again after a reset from elsewhere; never against what a screen above this one has chosen.
  useEffect(() => setSelectedPaymentMethod(selectedCardId), [selectedCardId, selectedPaymentMethod === null]);

  return (
    <PaymentMethodSelection
      cards={cards}
      isLoading={loading && !data}
      isSaveCardShown={!useAsDefaultPayment}
      selectedPaymentMethod={selectedCardId}
      setSelectedPaymentMethod={setPressedCardId}
      setShouldSaveNewCard={setShouldSaveNewCard}
      setShouldUseNewPaymentMethod={setShouldUseNewPaymentMethod}
      shouldSaveNewCard={shouldSaveNewCard}
      shouldUseNewPaymentMethod={shouldUseNewPaymentMethod || selectedCardId === null}
    />
  );
};
