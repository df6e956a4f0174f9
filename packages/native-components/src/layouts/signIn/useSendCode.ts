import { useState } from "react";
import { graphql, useSendMutation, type VariablesOf } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { generateSetParams } from "../../utilities/navigation";
import { type Refusals, showFailure } from "./showFailure";

const sendVerificationCodeMutation = graphql(`
  mutation Login_SendVerificationCode_sendVerificationCode($input: SendVerificationCodeInput!) {
    sendVerificationCode(input: $input)
  }
`);

type SendCodeOptions = {
  navigation: ScreenProps<"NewLogin" | "Signup">["navigation"];
  refusals: Refusals;
  /** Whether the number has to have an account, or must have none. */
  rule: Omit<VariablesOf<typeof sendVerificationCodeMutation>["input"], "phoneNumber">;
};

/** The state and the action of a phone step, which the code step follows once a code is on its way. */
export const useSendCode = ({ navigation, refusals, rule }: SendCodeOptions) => {
  const [phoneNumber, setPhoneNumber] = useState("");
  const [send] = useSendMutation(sendVerificationCodeMutation, { needsCleanAnswer: true });
  const [sendVerificationCode, isLoading] = useOnePress(async () => {
    const { error, record } = await send({ input: { phoneNumber, ...rule } });
    if (record) generateSetParams({ navigation, params: { mode: "VERIFY_CODE", phoneNumber } })();
    else showFailure({ error, navigation, refusals });
  });
  return { isLoading, phoneNumber, sendVerificationCode, setPhoneNumber };
};
