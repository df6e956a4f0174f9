/*
 * Draws the offer of an instructor's monthly subscription, from the price and the perks to the pay
 * button and the alerts about the outcome. The payment itself is left to the caller, whose
 * callbacks are handed to the pay button unchanged. The alerts follow the props alone, so the
 * caller has to update `errorText` or `isSuccessAlertOpen` to open or close them.
 */
import { KeyboardForm } from "@quorvale/device";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Alert, ErrorAlert } from "../../components/alert";
import { PaymentMethodSelection } from "../../components/paymentMethodSelection";
import { PaymentMethodSubmit } from "../../components/paymentMethodSubmit";
import { Text } from "../../components/text";
import { styles } from "./SubscribeToInstructor.styles";

/**
 * Taking these types from the pay button keeps both in step. The four props are collected in
 * `payment` and spread onto the button.
 */
type SubscribeToInstructorProps = Pick<
  ComponentProps<typeof PaymentMethodSubmit>,
  "onError" | "onSuccess" | "submitPayment" | "validationCallback"
> & {
  /** The error message, or null if there is none. */
  errorText: string | null;
  instructorName: string;
  /**
   * Disables the pay button and changes its text, so that a subscribed member can't pay again
   * here.
   */
  isSubscribed: boolean;
  isSuccessAlertOpen: boolean;
  onCloseError: () => void;
  /**
   * Separate from `onPressOK`, because closing the alert leaves the member on this screen, while
   * OK leads to the instructor's profile.
   */
  onCloseSuccess: () => void;
  onPressOK: () => void;
  /** Undefined if the instructor doesn't sell a subscription. */
  productId?: number;
  /**
   * Has to be formatted already, as it is shown as it is: "$5" becomes "$5 / Month".
   */
  price: string;
};

export const SubscribeToInstructor = ({
  errorText,
  instructorName,
  isSubscribed,
  isSuccessAlertOpen,
  onCloseError,
  onCloseSuccess,
  onPressOK,
  price,
  productId,
  ...payment
}: SubscribeToInstructorProps) => {
  // The inset is added to a fixed 70, so that the end of the form can scroll clear of the system's
  // bottom bar. An inset of 34 gives a padding of 104.
  const insets = useSafeAreaInsets();
  return (
    <>
      <KeyboardForm contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 70 }]}>
        <Text role="heading" size="subtitle1" style={styles.title}>
          {`Subscribe to ${instructorName}`}
        </Text>
        <Text size="body1" style={styles.description}>
          {`Show your appreciation by subscribing to ${instructorName}’s studio and get full-access to subscriber-only content.`}
        </Text>
        <Text size="subtitle1" style={styles.price}>
          {`${price} / Month`}
        </Text>
        <View style={styles.perks}>
          <Text size="body1">• Exclusive access to on-demand videos.</Text>
          <Text size="body1">• Subscriber badge in the live chat channel.</Text>
          <Text size="body1">{`• Send and receive direct messages with ${instructorName}.`}</Text>
        </View>
        <PaymentMethodSelection useAsDefaultPayment />
        <Text size="footnote" style={styles.terms}>
          Your card will be billed monthly. Cancel at anytime. By confirming your subscription, you’re
          agreeing to Quorvale’s Terms of Use and Privacy Policy.
        </Text>
        <PaymentMethodSubmit
          {...payment}
          buttonText={isSubscribed ? "Subscribed" : "Confirm Subscription"}
          isDisabled={isSubscribed || productId === undefined}
        />
      </KeyboardForm>
      <Alert
        messageText={`You now have access to all of ${instructorName}'s subscriber-only content. Manage your subscriptions in Settings.`}
        onCloseAlert={onCloseSuccess}
        onPressOK={onPressOK}
        titleText={`Woot woot! You've subscribed to ${instructorName}`}
        visible={isSuccessAlertOpen}
      />
      <ErrorAlert onClose={onCloseError} text={errorText} />
    </>
  );
};
