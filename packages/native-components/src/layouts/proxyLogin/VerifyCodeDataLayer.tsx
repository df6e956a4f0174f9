import { getFullname } from "@quorvale/core";
import { useState } from "react";
import { useStore } from "react-redux";
import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { type RootState, signInWithResult } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { generateSetParams, navigationRef, resetTo } from "../../utilities/navigation";
import { showSignInError } from "../signIn";
import { STEPS, useSelectedMember } from "./ProxyLogin.utils";
import { ProxyLoginStep } from "./ProxyLoginStep";

const proxyLoginMutation = graphql(`
  mutation ProxyLogin_proxyLogin($input: ProxyLoginInput!) {
    proxyLogin(input: $input) { accessToken user { id } }
  }
`);

export const VerifyCodeDataLayer = ({ navigation, route }: ScreenProps<"ProxyLogin">) => {
  const store = useStore<RootState>();
  const { member, userId } = useSelectedMember(route);
  const [verificationCode, setVerificationCode] = useState("");
  const [send] = useSendMutation(proxyLoginMutation, { requiresCompleteData: true });
  // Doesn't log out the employee first. A logout would reset the selected server and the app mode.
  const [login, isLoading] = useExclusiveAction(async () => {
    if (userId === undefined) return;
    const error = await signInWithResult(store, send({ input: { userId, verificationCode } }));
    if (error) showSignInError({ error, navigation });
    // Closes all screens, because they still show the employee's own data. `navigationRef` also works after
    // the employee has left this screen.
    else resetTo({ navigation: navigationRef, routeName: "Explore" });
  });
  return (
    <ProxyLoginStep
      autoComplete="one-time-code"
      buttonLabel={`Login as ${getFullname(member)}`}
      isDisabled={!member || isLoading}
      keyboardType="number-pad"
      label="Verify Code"
      member={member}
      onChange={setVerificationCode}
      onPressBack={generateSetParams({ navigation, params: { step: STEPS.sendCode } })}
      onSubmit={login}
      placeholder="12345"
      title="Verify Code"
      value={verificationCode}
    />
  );
};
