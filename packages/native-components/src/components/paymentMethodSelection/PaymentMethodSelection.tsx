import type { CardFieldHandle } from "@quorvale/device";
import type { Ref } from "react";
import { View } from "react-native";
import type { PaymentMethodSelectionState } from "../../context/paymentMethodSelection/PaymentMethodSelectionContext";
import { CheckboxRow } from "../checkboxRow";
import { CreditCardItem } from "../creditCardItem";
import { LoadingBox } from "../loadingBox";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { type CardFieldStyleProps, CreditCardInput } from "./CreditCardInput";
import { stylesheets } from "./PaymentMethodSelection.styles";
import type { PaymentMethod } from "./PaymentMethodSelection.utils";

type PaymentMethodSelectionProps = Pick<
  PaymentMethodSelectionState,
  "selectedPaymentMethod" | "shouldSaveNewCard" | "shouldUseNewPaymentMethod"
> & {
  /** False if the stored cards couldn't be loaded. The member can still pay with a new card. */
  areCardsKnown: boolean;
  cardField: Ref<CardFieldHandle>;
  cards: readonly PaymentMethod[];
  changeSelection: (changes: Partial<PaymentMethodSelectionState>) => void;
  isLoading: boolean;
  isPaying: boolean;
  isSaveCardShown: boolean;
  isSending: boolean;
  cardFieldProps: CardFieldStyleProps;
  onRetry: () => void;
};

const { main: styles } = stylesheets;

const LinkAboveCards = ({ onPress, text }: { onPress: () => void; text: string }) => (
  <Touchable onPress={onPress} style={[styles.linkArea, styles.linkAbove]}>
    <Text style={styles.link}>{text}</Text>
  </Touchable>
);

const Selection = ({
  areCardsKnown,
  cardField,
  cards,
  changeSelection,
  isLoading,
  isPaying,
  isSaveCardShown,
  cardFieldProps,
  onRetry,
  selectedPaymentMethod,
  shouldSaveNewCard,
  shouldUseNewPaymentMethod,
}: Omit<PaymentMethodSelectionProps, "isSending">) => {
  if (isLoading) {
    return (
      <View style={styles.loadingBoxes}>
        {["first", "second", "third"].map((key) => (
          <LoadingBox key={key} style={styles.loadingBox} />
        ))}
      </View>
    );
  }
  // The selection can't be changed during a payment. It has to show the card that is being charged.
  const pointerEvents = isPaying ? "none" : "auto";
  return shouldUseNewPaymentMethod || cards.length === 0 ? (
    <View pointerEvents={pointerEvents} style={styles.column}>
      {cards.length > 0 && (
        <LinkAboveCards
          onPress={() => changeSelection({ shouldUseNewPaymentMethod: false })}
          text="Use existing payment method"
        />
      )}
      {!areCardsKnown && (
        <LinkAboveCards onPress={onRetry} text="We couldn’t load your saved cards. Try again" />
      )}
      <CreditCardInput {...cardFieldProps} changeSelection={changeSelection} ref={cardField} />
      {isSaveCardShown && (
        <CheckboxRow
          isChecked={shouldSaveNewCard}
          label="Save this card for future transactions"
          onPress={() => changeSelection({ shouldSaveNewCard: !shouldSaveNewCard })}
          style={styles.saveCard}
        />
      )}
    </View>
  ) : (
    <View pointerEvents={pointerEvents} style={styles.column}>
      <View role="radiogroup" style={styles.column}>
        {cards.map(({ id, isDefault: _, type: __, ...card }) => (
          <CreditCardItem
            {...card}
            isSelected={id === selectedPaymentMethod}
            key={id}
            onPress={() => changeSelection({ selectedPaymentMethod: id })}
          />
        ))}
      </View>
      <Touchable
        onPress={() => changeSelection({ shouldUseNewPaymentMethod: true })}
        style={[styles.linkArea, styles.linkBelow]}
      >
        <Text style={styles.link}>Add payment method</Text>
      </Touchable>
    </View>
  );
};

export const PaymentMethodSelection = ({ isSending, ...selection }: PaymentMethodSelectionProps) => (
  <View style={styles.area}>
    {/* Only hides the selection while the card is being charged. If it unmounted, the member would have to
        enter a new card again after a rejected payment. */}
    <View aria-hidden={isSending} style={isSending && styles.hidden}>
      <Selection {...selection} />
    </View>
    {isSending && <LoadingBox style={styles.sending} />}
  </View>
);
