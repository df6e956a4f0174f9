import { KeyboardForm } from "@quorvale/device";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { QUORVALE_LINKS } from "../../../constants";
import type { ResultOf } from "../../../graphql";
import { useIsPast } from "../../../hooks/useIsPast";
import { useThemeStyles } from "../../../hooks/useTheme";
import { generateOpenURL } from "../../../utilities/device";
import { CheckboxRow } from "../../checkboxRow";
import { ContainedButton } from "../../containedButton";
import { LoadError } from "../../loadError";
import { LoadingBox } from "../../loadingBox";
import { OutlinedButton } from "../../outlinedButton";
import { PaymentMethodSelection } from "../../paymentMethodSelection";
import { PaymentMethodSubmit } from "../../paymentMethodSubmit";
import { Text } from "../../text";
import { TextInput, type TextInputProps } from "../../textInput";
import { ClassBookingInfo } from "../ClassBookingInfo";
import { GuestBookingFrame } from "../GuestBookingFrame";
import { getPurchaseState } from "../payDropInFee/PayDropInFee.utils";
import type { classQuery } from "./BookEventNoAuth.operations";
import { stylesheets } from "./BookEventNoAuth.styles";
import type { Guest } from "./BookEventNoAuth.utils";

type BookEventNoAuthProps = {
  /** Undefined until the class has loaded. */
  bookedClass?: ResultOf<typeof classQuery>["class"];
  changeGuest: (change: Partial<Guest>) => void;
  guest: Guest;
  hasAgreedToTerms: boolean;
  /** Whether the class couldn't be loaded. */
  hasFailed: boolean;
  /** True from the press on the pay button until the outcome of the payment is known. */
  isPaying: boolean;
  onClose: () => void;
  onConfirmPurchase: ComponentProps<typeof PaymentMethodSubmit>["validationCallback"];
  onLogin: () => void;
  onPurchase: ComponentProps<typeof PaymentMethodSubmit>["submitPayment"];
  shouldCreateAccount: boolean;
  toggleHasAgreedToTerms: () => void;
  toggleShouldCreateAccount: () => void;
};

const FIELDS: readonly (TextInputProps & { name: keyof Guest; placeholder: string })[] = [
  {
    autoCapitalize: "none",
    autoComplete: "email",
    inputMode: "email",
    name: "email",
    placeholder: "Email",
  },
  { autoComplete: "tel", inputMode: "tel", name: "phoneNumber", placeholder: "Phone" },
  { autoCapitalize: "words", autoComplete: "given-name", name: "firstname", placeholder: "First Name" },
  { autoCapitalize: "words", autoComplete: "family-name", name: "lastname", placeholder: "Last Name" },
];

const { main: styles } = stylesheets;

export const BookEventNoAuth = ({
  bookedClass,
  changeGuest,
  guest,
  hasAgreedToTerms,
  hasFailed,
  isPaying,
  onClose,
  onConfirmPurchase,
  onLogin,
  onPurchase,
  shouldCreateAccount,
  toggleHasAgreedToTerms,
  toggleShouldCreateAccount,
}: BookEventNoAuthProps) => {
  const themed = useThemeStyles(stylesheets);
  const isOver = useIsPast(bookedClass?.endTime);
  const purchaseState = bookedClass && getPurchaseState(bookedClass, isOver);
  const lineStyle = themed("line");
  const login = { isDisabled: isPaying, onPress: onLogin, size: ContainedButton.SIZES.condensed };
  return (
    <GuestBookingFrame
      isBusy={isPaying}
      onClose={onClose}
      right={<ContainedButton {...login}>Login</ContainedButton>}
    >
      <KeyboardForm showsVerticalScrollIndicator={false} style={styles.scroll}>
        {bookedClass && <ClassBookingInfo {...bookedClass} />}
        {!bookedClass &&
          (hasFailed ? (
            <LoadError isSmall style={styles.loadError} />
          ) : (
            <LoadingBox style={styles.loadingClass} />
          ))}
        <View style={styles.login}>
          <Text style={styles.loginText}>
            {"Have an account or booked before?\n"}
            <Text size="footnote" style={themed("loginHint")}>
              Login with one click.
            </Text>
          </Text>
          <ContainedButton {...login}>Login to Quorvale</ContainedButton>
          <View style={styles.or}>
            <View style={lineStyle} />
            <Text size="footnote">OR</Text>
            <View style={lineStyle} />
          </View>
        </View>
        <View style={styles.form}>
          <Text role="heading" size="footnote">
            BOOKING INFORMATION
          </Text>
          {FIELDS.map(({ name, ...field }) => (
            <TextInput
              {...field}
              aria-label={field.placeholder}
              autoCorrect={false}
              // The fields are read-only during the payment, because changes would be ignored.
              editable={!isPaying}
              key={name}
              onChangeText={(text) => changeGuest({ [name]: text })}
              style={themed("input")}
              value={guest[name]}
            />
          ))}
          <Text role="heading" size="footnote" style={styles.heading}>
            CREDIT CARD INFORMATION
          </Text>
          <PaymentMethodSelection inputContainerStyle={themed("cardField")} useAsDefaultPayment />
          <Text size="footnote" style={styles.terms}>
            By purchasing, you confirm that you have read and agree to the Quorvale Terms of Use and Privacy
            Policy.
          </Text>
          <CheckboxRow
            isChecked={shouldCreateAccount}
            label="Create an account for faster checkout next time"
            onPress={toggleShouldCreateAccount}
          />
          <CheckboxRow
            isChecked={hasAgreedToTerms}
            label="I have read the release of liability waiver and agree to its terms"
            onPress={toggleHasAgreedToTerms}
          />
          <OutlinedButton onPress={generateOpenURL({ url: QUORVALE_LINKS.WAIVER })}>
            View Liability Waiver
          </OutlinedButton>
          <PaymentMethodSubmit
            buttonText={
              purchaseState && !purchaseState.isOnSale && !isPaying ? purchaseState.text : "Confirm Purchase"
            }
            isDisabled={!purchaseState?.isOnSale}
            isGuest
            submitPayment={onPurchase}
            validationCallback={onConfirmPurchase}
          />
        </View>
      </KeyboardForm>
    </GuestBookingFrame>
  );
};
