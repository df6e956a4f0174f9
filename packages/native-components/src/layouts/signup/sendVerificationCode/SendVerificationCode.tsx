/*
 * Draws the form for the phone number, with a button that requests the code and a link for people
 * who already have an account. It keeps no state, so the number lives in the caller and every edit
 * goes through `setPhoneNumber`.
 */
import { Field } from "../../../components/field";
import type { Navigation } from "../../../utilities/navigation";
import { StepButton, StepScreen, SwitchLink } from "../../signIn";
import { INVITATION } from "../Signup.utils";

type SendVerificationCodeProps = {
  goToLogin: () => void;
  /**
   * Disables the button only. Submitting from the keyboard still calls `sendVerificationCode`.
   */
  isLoading: boolean;
  navigation: Navigation;
  phoneNumber: string;
  sendVerificationCode: () => void;
  setPhoneNumber: (phoneNumber: string) => void;
};

export const SendVerificationCode = ({
  goToLogin,
  isLoading,
  navigation,
  phoneNumber,
  sendVerificationCode,
  setPhoneNumber,
}: SendVerificationCodeProps) => (
  <StepScreen {...INVITATION} navigation={navigation}>
    <Field
      autoComplete="tel"
      autoFocus
      blurOnSubmit={false}
      label="PHONE NUMBER (FOR VERIFICATION ONLY)"
      onChange={setPhoneNumber}
      onSubmitEditing={sendVerificationCode}
      placeholder="(987) 654-3210"
      value={phoneNumber}
    />
    <StepButton disabled={isLoading} label="Submit" onPress={sendVerificationCode} />
    <SwitchLink answer="Login" onPress={goToLogin} question="Already have an account?" />
  </StepScreen>
);
