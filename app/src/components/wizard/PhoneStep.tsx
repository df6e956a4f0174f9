import { useState } from "react";
import { LegacyApi } from "../../legacyApi";
import { getRejectionText } from "./getRejectionText";
import { generateShowError, useActionWhileMounted } from "./useActionWhileMounted";
import { WizardField } from "./WizardField";
import { WizardStep } from "./WizardStep";

type CodeRequest = {
  /**
   * True for the login, which needs the phone number of an account. False for the sign-up, which needs a new
   * number.
   */
  isLogin: boolean;
  /** Goes to the next step. `phone` is the number in the server's format. */
  next: (answers: { phone: string }) => void;
  onSent?: (typedPhone: string) => void;
  /** An error message of the server is only shown if it contains one of these phrases. */
  readablePhrases: readonly string[];
};

const requestCode = async (
  phone: string,
  { isLogin, next, onSent, readablePhrases }: CodeRequest,
): Promise<() => void> => {
  if (!phone.trim()) return generateShowError("Please enter a valid phone number");
  try {
    const { number } = await LegacyApi.getInstance().requestPhoneCode(phone, isLogin);
    onSent?.(phone);
    return () => next({ phone: number });
  } catch (error) {
    return generateShowError(getRejectionText(error, readablePhrases) ?? "Please try again!");
  }
};

type PhoneStepProps = CodeRequest & { back: () => void; placeholder: string; title: string };

export const PhoneStep = ({ back, placeholder, title, ...request }: PhoneStepProps) => {
  const [phone, setPhone] = useState("");
  const [send, isBusy] = useActionWhileMounted(() => requestCode(phone, request));
  return (
    <WizardStep back={back} isBusy={isBusy} next={send} title={title}>
      <WizardField
        autoComplete="tel"
        autoFocus
        blurOnSubmit={false}
        keyboardType="phone-pad"
        maxLength={15}
        onChangeText={setPhone}
        onSubmitEditing={send}
        placeholder={placeholder}
        value={phone}
      />
    </WizardStep>
  );
};
