/*
 * Shows the field and the button for the code but keeps no state of its own: the text, the loading
 * flag and the actions come from the caller. The keyboard's submit key and the button both call
 * `verifyCode`.
 */
import { getEnterCodeText } from "./getEnterCodeText";
import { StepButton } from "./StepButton";
import type { StepField, StepFieldProps } from "./StepField";
import { StepScreen } from "./StepScreen";

type VerifyCodeProps = Pick<StepFieldProps, "placeholder"> & {
  Field: StepField;
  /**
   * Disables only the button. The submit key can still call `verifyCode`, so the caller has to
   * ignore a second call during a request.
   */
  isLoading: boolean;
  phoneNumber: string;
  setVerificationCode: (verificationCode: string) => void;
  verificationCode: string;
  verifyCode: () => void;
};

/** The step in which the user enters the verification code. */
export const VerifyCode = ({
  Field,
  isLoading,
  phoneNumber,
  placeholder,
  setVerificationCode,
  verificationCode,
  verifyCode,
}: VerifyCodeProps) => (
  <StepScreen subtitle={getEnterCodeText(phoneNumber)} title="Complete phone verification">
    <Field
      autoComplete="one-time-code"
      autoFocus
      blurOnSubmit={false}
      keyboardType="number-pad"
      label="VERIFICATION CODE"
      onChange={setVerificationCode}
      onSubmitEditing={verifyCode}
      placeholder={placeholder}
      value={verificationCode}
    />
    <StepButton disabled={isLoading} label="Submit" onPress={verifyCode} />
  </StepScreen>
);
