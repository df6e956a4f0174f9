import type { ReactNode } from "react";
import { StepButton } from "./StepButton";
import type { StepField, StepFieldProps } from "./StepField";
import { StepScreen } from "./StepScreen";

type SendVerificationCodeProps = Pick<StepFieldProps, "label"> & {
  buttonLabel: string;
  /** Shown below the button. */
  children: ReactNode;
  Field: StepField;
  isLoading: boolean;
  phoneNumber: string;
  sendVerificationCode: () => void;
  /** Shown above the field. */
  serverPicker?: ReactNode;
  setPhoneNumber: (phoneNumber: string) => void;
  subtitle: string;
  title: string;
};

/** The step in which the user enters their phone number. The verification code is sent to this number. */
export const SendVerificationCode = ({
  buttonLabel,
  children,
  Field,
  isLoading,
  label,
  phoneNumber,
  sendVerificationCode,
  serverPicker,
  setPhoneNumber,
  ...screenProps
}: SendVerificationCodeProps) => (
  <StepScreen {...screenProps}>
    {serverPicker}
    <Field
      autoComplete="tel"
      autoFocus
      blurOnSubmit={false}
      keyboardType="phone-pad"
      label={label}
      onChange={setPhoneNumber}
      onSubmitEditing={sendVerificationCode}
      placeholder="(987) 654-3210"
      value={phoneNumber}
    />
    <StepButton disabled={isLoading} label={buttonLabel} onPress={sendVerificationCode} />
    {children}
  </StepScreen>
);
