import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PaymentMethodResult =
  | { paymentMethod: { id: string }; error?: undefined }
  | { paymentMethod?: undefined; error: { message: string } };

export type CardFieldHandle = {
  /** Whether the field holds a complete, valid card. */
  readonly valid: boolean;
  /**
   * Hands the card to the payment service, which knows it by the answered id from then on. It throws when the service can't be
   * reached, which says nothing about the card.
   */
  createPaymentMethod: () => Promise<PaymentMethodResult>;
};

/** Sizes are numbers or texts such as "14px". */
export type CardTextStyle = {
  backgroundColor?: string;
  color?: string;
  fontFamily?: string;
  fontSize?: number | string;
  letterSpacing?: number | string;
  lineHeight?: number | string;
};

/** The payment service's own field for number, expiry date and CVC: the app never sees what is typed into it. */
export type CardFieldProps = {
  ref?: Ref<CardFieldHandle>;
  /** "Empty" means that nothing is typed in. */
  onChange?: (change: { isEmpty: boolean; valid: boolean }) => void;
  placeholder?: string;
  placeholderColor?: string;
  textErrorColor?: string;
  textStyle?: CardTextStyle;
  style?: StyleProp<ViewStyle>;
};
