import { View } from "react-native";
import { CreditCardItem } from "../creditCardItem";
import { LoadingBox } from "../loadingBox";
import { Text } from "../text";
import { TickRow } from "../tickRow";
import { Touchable } from "../touchable";
import { CreditCardInput } from "./CreditCardInput";
import { stylesheets } from "./PaymentMethodSelection.styles";
import type { PaymentMethod } from "./PaymentMethodSelection.utils";

type PaymentMethodSelectionProps = {
  cards: readonly PaymentMethod[];
  isLoading: boolean;
  isSaveCardShown: boolean;
  selectedPaymentMethod: string | null;
  setSelectedPaymentMethod: (paymentMethodId: string) => void;
  setShouldSaveNewCard: (shouldSaveNewCard: boolean) => void;
  setShouldUseNewPaymentMethod: (shouldUseNewPaymentMethod: boolean) => void;
  shouldSaveNewCard: boolean;
  shouldUseNewPaymentMethod: boolean;
};

const { main: styles } = stylesheets;

export const PaymentMethodSelection = ({
  cards,
  isLoading,
  isSaveCardShown,
  selectedPaymentMethod,
  setSelectedPaymentMethod,
  setShouldSaveNewCard,
  setShouldUseNewPaymentMethod,
  shouldSaveNewCard,
  shouldUseNewPaymentMethod,
}: PaymentMethodSelectionProps) => {
  if (isLoading) {
    return (
      <View style={styles.loadingBoxes}>
        {["first", "second", "third"].map((key) => (
          <LoadingBox key={key} style={styles.loadingBox} />
        ))}
      </View>
    );
  }
  return shouldUseNewPaymentMethod ? (
    <View style={styles.column}>
      {cards.length > 0 && (
        <Touchable
          onPress={() => setShouldUseNewPaymentMethod(false)}
          style={[styles.linkArea, styles.linkAbove]}
        >
          <Text style={styles.link}>Use existing payment method</Text>
        </Touchable>
      )}
      <CreditCardInput />
      {isSaveCardShown && (
        <TickRow
          isTicked={shouldSaveNewCard}
          label="Save this card for future transactions"
          onPress={() => setShouldSaveNewCard(!shouldSaveNewCard)}
          style={styles.saveCard}
        />
      )}
    </View>
  ) : (
    <View style={styles.column}>
      <View role="radiogroup" style={styles.column}>
        {cards.map(({ id, isDefault: _, type: __, ...card }) => (
          <CreditCardItem
            {...card}
            isSelected={id === selectedPaymentMethod}
            key={id}
            onPress={() => setSelectedPaymentMethod(id)}
          />
        ))}
      </View>
      <Touchable
        onPress={() => setShouldUseNewPaymentMethod(true)}
        style={[styles.linkArea, styles.linkBelow]}
      >
        <Text style={styles.link}>Add payment method</Text>
      </Touchable>
    </View>
  );
};
