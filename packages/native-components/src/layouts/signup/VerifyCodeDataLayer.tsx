import { useState } from "react";
import { Field } from "../../components/field";
import { GRAPHQL_ERROR_PREFIX, graphql, REJECTED_WITHOUT_REASON, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { setParams } from "../../utilities/navigation";
import { showSignInError, VerifyCode } from "../signIn";

const checkVerificationCodeMutation = graphql(`
  mutation Signup_checkVerificationCode($input: CheckVerificationCodeInput!) {
    checkVerificationCode(input: $input)
  }
`);

const WRONG_CODE = "Wrong verification code. Please check your messages.";

/**
 * The message for a wrong verification code, for which the server returns an error or false. Network errors
 * get a general message.
 */
const REJECTION_TEXTS = [
  [GRAPHQL_ERROR_PREFIX, WRONG_CODE],
  [REJECTED_WITHOUT_REASON, WRONG_CODE],
] as const;

export const VerifyCodeDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const phoneNumber = route.params?.phoneNumber ?? "";
  const [verificationCode, setVerificationCode] = useState("");
  const [send] = useSendMutation(checkVerificationCodeMutation, { requiresCompleteData: true });
  const [checkVerificationCode, isLoading] = useExclusiveAction(async () => {
    const { error, record } = await send({ input: { phoneNumber, verificationCode } });
    if (record) setParams({ navigation, params: { mode: "REGISTER", verificationCode } });
    else showSignInError({ error, navigation, rejectionTexts: REJECTION_TEXTS });
  });
  return (
    <VerifyCode
      Field={Field}
      isLoading={isLoading}
      phoneNumber={phoneNumber}
      placeholder="12345"
      setVerificationCode={setVerificationCode}
      verificationCode={verificationCode}
      verifyCode={checkVerificationCode}
    />
  );
};
