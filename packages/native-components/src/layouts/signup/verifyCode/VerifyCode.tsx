/*
 * Draws the form for the verification code, with a subtitle built from the phone number that the
 * code belongs to. The button and the keyboard's submit key call the same function, and the typed
 * code is stored by the caller.
 */
import { Field } from "../../../components/field";
import type { Navigation } from "../../../utilities/navigation";
import { getCodeSubtitle, StepButton, StepScreen } from "../../signIn";

type VerifyCodeProps = {
  checkVerificationCode: () => void;
  /**
   * Has no effect on the keyboard's submit key, which can still call `checkVerificationCode` while
   * the button is disabled.
   */
  isLoading: boolean;
  navigation: Navigation;
  phoneNumber: string;
  setVerificationCode: (verificationCode: string) => void;
  verificationCode: string;
};

export const VerifyCode = ({
  checkVerificationCode,
  isLoading,
  navigation,
  phoneNumber,
  setVerificationCode,
  verificationCode,
}: VerifyCodeProps) => (
  <StepScreen
    navigation={navigation}
    subtitle={getCodeSubtitle(phoneNumber)}
    title="Complete phone verification"
  >
    <Field
      autoComplete="one-time-code"
      autoFocus
      blurOnSubmit={false}
      label="VERIFICATION CODE"
      onChange={setVerificationCode}
      onSubmitEditing={checkVerificationCode}
      placeholder="12345"
      value={verificationCode}
    />
    <StepButton disabled={isLoading} label="Submit" onPress={checkVerificationCode} />
  </StepScreen>
);
