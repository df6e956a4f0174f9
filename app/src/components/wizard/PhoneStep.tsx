import { useState } from "react";
import { LegacyApi } from "../../legacyApi";
import { getRejectionText } from "./getRejectionText";
import { generateShowError, useActionWhileMounted } from "./useActionWhileMounted";
import { WizardField } from "./WizardField";
import { WizardStep } from "./WizardStep";

type CodeRequest = {
  /** Whether the number has to have an account, or must have none. */
  isLogin: boolean;
  /** Takes the number as the server writes it. */
  next: (answers: { phone: string }) => void;
  onSent?: (typedPhone: string) => void;
  /** What the server's words hold that the person may read. */
  readablePhrases: readonly string[];
};

const requestCode = async (
  phone: string,
  { isLogin, next, onSent, readablePhrases }: CodeRequest,
): Promise<() => void> => {
  if (!phone) return generateShowError("Please enter a valid phone number");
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
