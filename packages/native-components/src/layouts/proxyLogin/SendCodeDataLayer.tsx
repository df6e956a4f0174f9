import { useState } from "react";
import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { generateSetParams, setParams } from "../../utilities/navigation";
import { showSignInError } from "../signIn";
import { STEPS } from "./ProxyLogin.utils";
import { ProxyLoginStep } from "./ProxyLoginStep";

const sendVerificationCodeMutation = graphql(`
  mutation ProxyLogin_sendVerificationCode($input: SendVerificationCodeInput!) {
    sendVerificationCode(input: $input)
  }
`);

/** Sends a verification code to the employee's own phone, to verify who they are. */
export const SendCodeDataLayer = ({ navigation, route }: ScreenProps<"ProxyLogin">) => {
  const [phoneNumber, setPhoneNumber] = useState(route.params?.phoneNumber ?? "");
  const [send] = useSendMutation(sendVerificationCodeMutation, { requiresCompleteData: true });
  const [sendCode, isLoading] = useExclusiveAction(async () => {
    const { error, record } = await send({ input: { phoneNumber, shouldVerifyUser: true } });
    if (record) setParams({ navigation, params: { phoneNumber, step: STEPS.verifyCode } });
    else showSignInError({ error, navigation, otherRejectionTexts: ["Phone number is invalid"] });
  });
  return (
    <ProxyLoginStep
      autoComplete="tel"
      buttonLabel="Send Verification Code"
      isDisabled={isLoading}
      keyboardType="phone-pad"
      label="Your Phone Number"
      onChange={setPhoneNumber}
      onPressBack={generateSetParams({ navigation, params: { step: STEPS.pickUser } })}
      onSubmit={sendCode}
      placeholder="(987) 654-3210"
      title="Phone Number"
      value={phoneNumber}
    />
  );
};
