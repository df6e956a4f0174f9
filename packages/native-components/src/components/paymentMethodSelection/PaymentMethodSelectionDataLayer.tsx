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
  /** The screen shows the cards again later, and forgets the choice itself when it closes. */
  shouldKeepSelection?: boolean;
  /** The card is being charged, and a box stands where the cards are. */
  isSending?: boolean;
  /** The card that pays becomes the member's default, so that it is always stored. */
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
  // The first answer alone chooses: after it, only a press changes which card pays.
  useEffect(() => {
    if (areCardsKnown && !isCardChosen) selectInitialCard();
  }, [areCardsKnown, isCardChosen]);

  return (
    <PaymentMethodSelection
      areCardsKnown={areCardsKnown}
      cardField={cardField}
      cards={cards}
      changeSelection={changeSelection}
      // A card that somebody types in stays.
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

/** Nobody pays with the card that the person before has chosen. */
export const PaymentMethodSelectionDataLayer = (props: PaymentMethodSelectionProps) => (
  <UserPaymentMethodSelection {...props} key={useAuthorizedUserId()} />
);
