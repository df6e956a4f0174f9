import { useState } from "react";
import { GRAPHQL_ERROR_PREFIX, graphql, useSendMutation } from "../../graphql";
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

/**
 * The message for server errors, which probably mean that the number is wrong. Network errors get a general
 * message.
 */
const REJECTION_TEXTS = [[GRAPHQL_ERROR_PREFIX, "Phone number is invalid"]] as const;

/** Sends a verification code to the employee's own phone, to verify who they are. */
export const SendCodeDataLayer = ({ navigation, route }: ScreenProps<"ProxyLogin">) => {
  const [phoneNumber, setPhoneNumber] = useState(route.params?.phoneNumber ?? "");
  const [send] = useSendMutation(sendVerificationCodeMutation, { requiresCompleteData: true });
  const [sendCode, isLoading] = useExclusiveAction(async () => {
    const { error, record } = await send({ input: { phoneNumber, shouldVerifyUser: true } });
    if (record) setParams({ navigation, params: { phoneNumber, step: STEPS.verifyCode } });
    else showSignInError({ error, navigation, rejectionTexts: REJECTION_TEXTS });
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
