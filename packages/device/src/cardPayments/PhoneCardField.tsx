import { CardField, createPaymentMethod } from "@stripe/stripe-react-native";
import { useImperativeHandle, useRef } from "react";
import { toArgbHex } from "./colors";
import { renderOnlyTopmost } from "./renderOnlyTopmost";
import { HEIGHT, toNumericSize } from "./sizes";
import type { CardFieldProps } from "./types";

const NativeField = (props: CardFieldProps) => {
  const { onChange, placeholder, placeholderColor, ref, style, textErrorColor, textStyle } = props;
  const isValid = useRef(false);
  useImperativeHandle(ref, () => ({
    get valid() {
      return isValid.current;
    },
    createPaymentMethod: async () => {
      const { error, paymentMethod } = await createPaymentMethod({ paymentMethodType: "Card" });
      if (error?.type === "card_error") return { error: { message: error.message } };
      if (error) throw new Error(error.message);
      return { paymentMethod: { id: paymentMethod.id } };
    },
  }));
  return (
    <CardField
      cardStyle={{
        // Android's default background is white, even in the dark theme.
        backgroundColor: toArgbHex(textStyle?.backgroundColor ?? "transparent"),
        borderWidth: 0,
        fontFamily: textStyle?.fontFamily,
        fontSize: toNumericSize(textStyle?.fontSize),
        placeholderColor: toArgbHex(placeholderColor),
        textColor: toArgbHex(textStyle?.color),
        textErrorColor: toArgbHex(textErrorColor),
      }}
      onCardChange={({ brand, complete, expiryMonth }) => {
        isValid.current = complete;
        // The native field doesn't report whether it is empty. But as soon as it contains some digits, it
        // reports the card's brand.
        const isEmpty = !complete && !expiryMonth && (!brand || brand === "Unknown");
        onChange?.({ isEmpty, valid: complete });
      }}
      placeholders={{ number: placeholder }}
      postalCodeEnabled={false}
      style={[{ height: HEIGHT }, style]}
    />
  );
};

export const PhoneCardField = renderOnlyTopmost(NativeField);
