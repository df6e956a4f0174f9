/*
 * Sends the typed code together with the phone number from the route. If the server confirms it,
 * the code and the mode `REGISTER` are written to the route parameters. `Signup` reads that mode
 * and swaps in the registration form, which sends the same code again to create the account.
 */
import { useState } from "react";
import { Field } from "../../components/field";
import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { setParams } from "../../utilities/navigation";
import { showSignInError, VerifyCode } from "../signIn";

const checkVerificationCodeMutation = graphql(`
  mutation Signup_checkVerificationCode($input: CheckVerificationCodeInput!) {
    checkVerificationCode(input: $input)
  }
`);

/** The message for a wrong verification code, for which the server returns an error or false. */
const WRONG_CODE_TEXTS = ["Wrong verification code. Please check your messages."] as const;

export const VerifyCodeDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const phoneNumber = route.params?.phoneNumber ?? "";
  const [verificationCode, setVerificationCode] = useState("");
  const [send] = useSendMutation(checkVerificationCodeMutation, { requiresCompleteData: true });
  // Success depends on `record` and not on a missing `error`, because a wrong code can also come
  // back as false without an error. Testing only `error` would open the registration form for it.
  const [checkVerificationCode, isLoading] = useExclusiveAction(async () => {
    const { error, record } = await send({ input: { phoneNumber, verificationCode } });
    if (record) setParams({ navigation, params: { mode: "REGISTER", verificationCode } });
    else showSignInError({ error, navigation, otherRejectionTexts: WRONG_CODE_TEXTS });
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
