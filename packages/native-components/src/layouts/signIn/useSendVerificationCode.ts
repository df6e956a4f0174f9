import { useState } from "react";
import { graphql, useSendMutation, type VariablesOf } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { setParams } from "../../utilities/navigation";
import { type RejectionTexts, showSignInError } from "./showSignInError";

const sendVerificationCodeMutation = graphql(`
  mutation Login_SendVerificationCode_sendVerificationCode($input: SendVerificationCodeInput!) {
    sendVerificationCode(input: $input)
  }
`);

type SendVerificationCodeOptions = {
  navigation: ScreenProps<"NewLogin" | "Signup">["navigation"];
  rejectionTexts: RejectionTexts;
  /**
   * Says whether the phone number must have an account (for the login) or must not have one (for the
   * sign-up).
   */
  accountRule: Omit<VariablesOf<typeof sendVerificationCodeMutation>["input"], "phoneNumber">;
};

/**
 * Returns the phone number that the user types, and a function that sends a verification code to it. After
 * that, the step for entering the code opens.
 */
export const useSendVerificationCode = ({
  navigation,
  rejectionTexts,
  accountRule,
}: SendVerificationCodeOptions) => {
  const [phoneNumber, setPhoneNumber] = useState("");
  const [send] = useSendMutation(sendVerificationCodeMutation, { requiresCompleteData: true });
  const [sendVerificationCode, isLoading] = useExclusiveAction(async () => {
    const { error, record } = await send({ input: { phoneNumber, ...accountRule } });
    if (record) setParams({ navigation, params: { mode: "VERIFY_CODE", phoneNumber } });
    else showSignInError({ error, navigation, rejectionTexts });
  });
  return { isLoading, phoneNumber, sendVerificationCode, setPhoneNumber };
};
