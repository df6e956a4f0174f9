/*
 * Keeps the typed code in state and passes it to verifyCode, whether the user presses the Next
 * button or submits from the keyboard.
 */
import { useState } from "react";
import { generateShowError, useActionWhileMounted } from "./useActionWhileMounted";
import { WizardField } from "./WizardField";
import { WizardStep } from "./WizardStep";

type CodeStepProps = {
  back: () => void;
  /** Sends the verification code. Resolves with a function that shows the next step or an error. */
  verifyCode: (code: string) => Promise<() => void>;
};

export const CodeStep = ({ back, verifyCode }: CodeStepProps) => {
  const [code, setCode] = useState("");
  // Spaces alone count as no code, but any other input is sent as typed, without trimming. Both
  // branches lead to a function that the hook calls only if the step is still mounted.
  const [send, isBusy] = useActionWhileMounted(async () =>
    code.trim() ? verifyCode(code) : generateShowError("Please enter a valid code"),
  );
  return (
    <WizardStep back={back} isBusy={isBusy} next={send} title="Enter the SMS code that we sent.">
      <WizardField
        autoComplete="one-time-code"
        autoFocus
        keyboardType="numeric"
        onChangeText={setCode}
        onSubmitEditing={send}
        placeholder="Verification code"
        value={code}
      />
    </WizardStep>
  );
};
