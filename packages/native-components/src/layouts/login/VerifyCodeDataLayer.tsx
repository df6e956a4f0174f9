import { useState } from "react";
import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { showSignInError, useSignIn, VerifyCode } from "../signIn";
import { LoginField } from "./LoginField";

const loginMutation = graphql(`
  mutation Login_login($input: LoginInput!) {
    login(input: $input) { accessToken user { id } }
  }
`);

/** The message if the server rejects the login, which probably means that the user has typed a wrong code. */
const WRONG_CODE_TEXTS = ["Something went wrong", "Please check the code and try again."] as const;

export const VerifyCodeDataLayer = ({ navigation, route }: ScreenProps<"NewLogin">) => {
  const phoneNumber = route.params?.phoneNumber ?? "";
  const [verificationCode, setVerificationCode] = useState("");
  const signIn = useSignIn({ navigation, route });
  const [sendLogin] = useSendMutation(loginMutation, { requiresCompleteData: true });
  const [login, isLoading] = useExclusiveAction(async () => {
    const error = await signIn(sendLogin({ input: { phoneNumber, verificationCode } }));
    if (error) showSignInError({ error, navigation, otherRejectionTexts: WRONG_CODE_TEXTS });
  });
  return (
    <VerifyCode
      Field={LoginField}
      isLoading={isLoading}
      phoneNumber={phoneNumber}
      setVerificationCode={setVerificationCode}
      verificationCode={verificationCode}
      verifyCode={login}
    />
  );
};
