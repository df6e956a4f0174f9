import { colors } from "@quorvale/colors";
import { KeyboardForm } from "@quorvale/device";
import { View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { ContainedButton } from "../../containedButton";
import { Field } from "../../field";
import { Icon } from "../../icon";
import { Text } from "../../text";
import { TextButton } from "../../textButton";
import { ClassBookingInfo, type ClassBookingInfoClass } from "../ClassBookingInfo";
import { GuestBookingFrame } from "../GuestBookingFrame";
import { stylesheets } from "./BookEventConfirmation.styles";

type BookEventConfirmationProps = {
  bookedClass?: ClassBookingInfoClass | null;
  /** The code that the guest shows to the instructor. */
  bookingCode: string;
  /** Whether the guest wants an account and has been sent a verification code for it. */
  canRegister: boolean;
  isRegistering: boolean;
  isResending: boolean;
  onClose: () => void;
  onRegister: () => void;
  onResend: () => void;
  setVerificationCode: (verificationCode: string) => void;
  verificationCode: string | null;
};

const { main: styles } = stylesheets;

export const BookEventConfirmation = ({
  bookedClass,
  bookingCode,
  canRegister,
  isRegistering,
  isResending,
  onClose,
  onRegister,
  onResend,
  setVerificationCode,
  verificationCode,
}: BookEventConfirmationProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <GuestBookingFrame isBusy={isRegistering} onClose={onClose}>
      <KeyboardForm
        contentContainerStyle={styles.content}
        footer={
          <View style={styles.footer}>
            {canRegister ? (
              <ContainedButton isDisabled={isRegistering} onPress={onRegister} size="CONDENSED">
                Create Account
              </ContainedButton>
            ) : (
              <ContainedButton onPress={onClose}>Done</ContainedButton>
            )}
          </View>
        }
        style={styles.scroll}
      >
        {bookedClass && <ClassBookingInfo {...bookedClass} />}
        <View style={styles.confirmation}>
          <Text role="heading" style={styles.confirmationText}>
            {`Your booking is confirmed.${bookingCode && `\nBooking Code: ${bookingCode}`}`}
          </Text>
          <Icon color={colors.green[600]} height={60} name="checkCircle" width={60} />
        </View>
        {canRegister && (
          <View style={styles.account}>
            <Text style={themed("hint")}>
              Finish creating your account by entering the code we just sent to your phone
            </Text>
            <Field
              autoComplete="one-time-code"
              inputMode="numeric"
              label="VERIFICATION CODE"
              onChange={setVerificationCode}
              onSubmitEditing={onRegister}
              placeholder="12345"
              textButton={
                <TextButton color="BLUE" isDisabled={isResending} onPress={onResend}>
                  Resend
                </TextButton>
              }
              value={verificationCode}
            />
          </View>
        )}
      </KeyboardForm>
    </GuestBookingFrame>
  );
};
