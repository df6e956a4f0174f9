import { type RefObject, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { phone } from "../simulator/phone";
import { renderOnlyTopmost } from "./renderOnlyTopmost";
import { HEIGHT, toNumericSize } from "./sizes";
import { createTestPaymentMethod, formatCardInput, type TypedCard, validateCard } from "./testCards";
import type { CardFieldProps } from "./types";

const styles = StyleSheet.create({
  field: { flexDirection: "row", height: HEIGHT },
  number: { flex: 1, minWidth: 0, outlineStyle: "solid", outlineWidth: 0 },
  short: { marginLeft: 8, outlineStyle: "solid", outlineWidth: 0, width: 46 },
});

const inputs = [
  { name: "number", label: "Card number", style: styles.number },
  { name: "expiry", label: "Expiry date", placeholder: "MM/YY", style: styles.short },
  { name: "cvc", label: "CVC", placeholder: "CVC", style: styles.short },
] as const;

const EMPTY_CARD: TypedCard = { number: "", expiry: "", cvc: "" };

/** Milliseconds until a phone removes a native field that React has unmounted. */
const REMOVAL_MS = 50;

/**
 * The card that `createPaymentMethod` uses. It comes from the card field that mounted last, and is lost when
 * any card field closes. The card library on phones has the same limitation.
 */
let knownCard: RefObject<TypedCard> | null = null;

const SimulatedField = (props: CardFieldProps) => {
  const { onChange, placeholder, placeholderColor, ref, style, textErrorColor, textStyle } = props;
  const [card, setCard] = useState(EMPTY_CARD);
  const typedCard = useRef(EMPTY_CARD);
  useEffect(() => {
    knownCard = typedCard;
    return () => {
      setTimeout(() => {
        knownCard = null;
      }, REMOVAL_MS);
    };
  }, []);
  const error = validateCard(card);
  useImperativeHandle(ref, () => ({
    valid: !error,
    createPaymentMethod: async () => {
      // Don't record the card's data.
      phone.record("cardPayments", "createPaymentMethod");
      return createTestPaymentMethod(knownCard?.current ?? EMPTY_CARD);
    },
  }));
  const updateCard = (changes: Partial<TypedCard>) => {
    const newCard = formatCardInput({ ...card, ...changes });
    setCard(newCard);
    typedCard.current = newCard;
    onChange?.({ isEmpty: !Object.values(newCard).some(Boolean), valid: !validateCard(newCard) });
  };
  return (
    <View style={[styles.field, style]}>
      {inputs.map(({ label, name, style: inputStyle, ...input }) => (
        <TextInput
          accessibilityLabel={label}
          autoComplete="off"
          inputMode="numeric"
          key={name}
          onChangeText={(text) => updateCard({ [name]: text })}
          placeholder={"placeholder" in input ? input.placeholder : placeholder}
          placeholderTextColor={placeholderColor}
          style={[
            inputStyle,
            {
              ...textStyle,
              fontSize: toNumericSize(textStyle?.fontSize),
              letterSpacing: toNumericSize(textStyle?.letterSpacing),
              lineHeight: toNumericSize(textStyle?.lineHeight),
            },
            error?.field === name && error.problem === "invalid" ? { color: textErrorColor } : undefined,
          ]}
          value={card[name]}
        />
      ))}
    </View>
  );
};

export const SimulatedCardField = renderOnlyTopmost(SimulatedField);
