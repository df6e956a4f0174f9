import { CardElement, Elements, useElements, useStripe } from "@stripe/react-stripe-js";
import { loadStripe } from "@stripe/stripe-js/pure";
import { type ComponentType, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { settings } from "../settings";
import { HEIGHT, toCssSize } from "./sizes";
import type { CardFieldProps } from "./types";

const StripeField = (props: CardFieldProps) => {
  const { onChange, placeholderColor, ref, textErrorColor, textStyle } = props;
  const stripe = useStripe();
  const elements = useElements();
  const isValid = useRef(false);
  useImperativeHandle(ref, () => ({
    get valid() {
      return isValid.current;
    },
    createPaymentMethod: async () => {
      const card = elements?.getElement(CardElement);
      if (!stripe || !card) return { error: { message: "The card field is still loading" } };
      const { error, paymentMethod } = await stripe.createPaymentMethod({ type: "card", card });
      if (error?.type === "card_error" || error?.type === "validation_error") {
        return { error: { message: error.message ?? "The card was not accepted" } };
      }
      if (error) throw new Error(error.message);
      return { paymentMethod: { id: paymentMethod.id } };
    },
  }));
  return (
    <CardElement
      onChange={({ complete, empty, error }) => {
        isValid.current = complete && !error;
        onChange?.({ isEmpty: empty, valid: isValid.current });
      }}
      options={{
        // Turn off Link, the payment service's own wallet.
        disableLink: true,
        hidePostalCode: true,
        style: {
          base: {
            "::placeholder": { color: placeholderColor },
            color: textStyle?.color,
            fontFamily: textStyle?.fontFamily,
            fontSize: toCssSize(textStyle?.fontSize),
            letterSpacing: toCssSize(textStyle?.letterSpacing),
            // Make the line of text as high as the whole card field. Only this line reacts to presses.
            lineHeight: toCssSize(HEIGHT),
          },
          invalid: { color: textErrorColor },
        },
      }}
    />
  );
};

/** Loads the payment service's script and returns the card field. Rejects if the script can't be loaded. */
export const loadCardField = async (): Promise<ComponentType<CardFieldProps>> => {
  const stripe = await loadStripe(settings.STRIPE_KEY);
  return (props) => (
    <View style={props.style}>
      <Elements stripe={stripe}>
        <StripeField {...props} />
      </Elements>
    </View>
  );
};
