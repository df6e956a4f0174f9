import type { Navigation } from "../../../utilities/navigation";
import { StepButton, StepScreen, SwitchLink } from "../../signIn";
import { LoginField } from "../loginField";

type SendVerificationCodeProps = {
  goToSignup: () => void;
  isLoading: boolean;
  navigation: Navigation;
  phoneNumber: string;
  sendVerificationCode: () => void;
  setPhoneNumber: (phoneNumber: string) => void;
};

export const SendVerificationCode = ({
  goToSignup,
  isLoading,
  navigation,
  phoneNumber,
  sendVerificationCode,
  setPhoneNumber,
}: SendVerificationCodeProps) => (
  <StepScreen
    navigation={navigation}
    subtitle={"Enter the phone number\non your account to login"}
    title="Login to Quorvale"
  >
    <LoginField
      autoComplete="tel"
      keyboardType="phone-pad"
      label="PHONE NUMBER"
      onChangeText={setPhoneNumber}
      onSubmitEditing={sendVerificationCode}
      placeholder="(987) 654-3210"
      value={phoneNumber}
    />
    <StepButton disabled={isLoading} label="Login" onPress={sendVerificationCode} />
    <SwitchLink answer="Create a new account" onPress={goToSignup} question="New to Quorvale?" />
  </StepScreen>
);
