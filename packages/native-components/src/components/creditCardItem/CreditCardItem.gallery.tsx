/*
 * Example card rows for the gallery: one for each brand with its own logo, one without a brand,
 * and an expired one.
 */
import { View } from "react-native";
import { CreditCardItem } from ".";

/**
 * Each example spreads these defaults first, so that its own props, such as the expiration year
 * 2020, override them.
 */
const card = { cardExpirationMonth: 9, cardExpirationYear: 2040, isSelected: false, onPress: () => {} };

export const states = {
  brands: (
    <View role="radiogroup">
      <CreditCardItem {...card} cardBrand="visa" cardLast4="4242" isSelected />
      <CreditCardItem {...card} cardBrand="mastercard" cardLast4="4444" />
      <CreditCardItem {...card} cardBrand="amex" cardLast4="0005" />
      <CreditCardItem {...card} cardBrand="discover" cardLast4="1117" />
      <CreditCardItem {...card} cardBrand={null} cardLast4="0001" />
    </View>
  ),
  expired: (
    <View role="radiogroup">
      <CreditCardItem {...card} cardBrand="visa" cardExpirationYear={2020} cardLast4="4242" isSelected />
    </View>
  ),
};
