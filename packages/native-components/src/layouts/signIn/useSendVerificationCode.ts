import { useState } from "react";
import { graphql, useSendMutation, type VariablesOf } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { generateSetParams } from "../../utilities/navigation";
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
   * Tells the server which phone numbers to accept: the login needs one that has an account, and the sign-up one that has none.
   */
  accountRule: Omit<VariablesOf<typeof sendVerificationCodeMutation>["input"], "phoneNumber">;
};

/**
 * Returns the state of the step in which the user enters their phone number, and the function that submits it. Once the code has
 * been sent, the step for entering the code opens.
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
    if (record) generateSetParams({ navigation, params: { mode: "VERIFY_CODE", phoneNumber } })();
    else showSignInError({ error, navigation, rejectionTexts });
  });
  return { isLoading, phoneNumber, sendVerificationCode, setPhoneNumber };
};
