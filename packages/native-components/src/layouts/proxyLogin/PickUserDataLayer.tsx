import type { ScreenProps } from "../../routes";
import { generateSetParamByValue, generateSetParams } from "../../utilities/navigation";
import { STEPS, useSelectedMember } from "./ProxyLogin.utils";
import { ProxyLoginStep } from "./ProxyLoginStep";

export const PickUserDataLayer = ({ navigation, route }: ScreenProps<"ProxyLogin">) => {
  const { member, userId } = useSelectedMember(route);
  return (
    <ProxyLoginStep
      buttonLabel="Select User"
      isDisabled={!member}
      keyboardType="number-pad"
      label="User ID"
      member={member}
      onChange={generateSetParamByValue({ navigation, param: "userId" })}
      onSubmit={generateSetParams({ navigation, params: { step: STEPS.sendCode } })}
      placeholder="12345"
      title="Select User"
      value={`${userId ?? ""}`}
    />
  );
};
