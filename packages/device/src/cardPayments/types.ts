import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PaymentMethodResult =
  | { paymentMethod: { id: string }; error?: undefined }
  | { paymentMethod?: undefined; error: { message: string } };

export type CardFieldHandle = {
  /** Whether the field holds a complete, valid card. */
  readonly valid: boolean;
  /**
   * Sends the card to the payment service. Returns the id of the new payment method, or an error if the
   * service rejects the card. Throws for all other errors, such as a lost connection or an outage.
   */
  createPaymentMethod: () => Promise<PaymentMethodResult>;
};

/** Text style of the card field. Sizes are numbers, or strings such as "14px". */
export type CardTextStyle = {
  backgroundColor?: string;
  color?: string;
  fontFamily?: string;
  fontSize?: number | string;
  letterSpacing?: number | string;
  lineHeight?: number | string;
};

/**
 * Props of the payment service's own field for the card's number, expiry date and CVC. The app never sees
 * what the user types into this field.
 */
export type CardFieldProps = {
  ref?: Ref<CardFieldHandle>;
  /** `isEmpty` is true while the user has typed nothing. */
  onChange?: (change: { isEmpty: boolean; valid: boolean }) => void;
  placeholder?: string;
  placeholderColor?: string;
  textErrorColor?: string;
  textStyle?: CardTextStyle;
  style?: StyleProp<ViewStyle>;
};
