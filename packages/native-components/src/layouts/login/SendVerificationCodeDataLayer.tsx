import { EnvironmentPicker } from "../../components/environmentPicker";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { SendVerificationCode, SwitchLink, useSendCode } from "../signIn";
import { LoginField } from "./LoginField";

const REFUSALS = [
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["No user found", "Sorry, a user with this phone number could not be found. Please signup for an account"],
] as const;

export const SendVerificationCodeDataLayer = ({ navigation, route }: ScreenProps<"NewLogin">) => {
  const step = useSendCode({ navigation, refusals: REFUSALS, rule: { shouldVerifyUser: true } });
  const { originalParams, originalRouteName } = route.params ?? {};
  return (
    <SendVerificationCode
      {...step}
      buttonLabel="Login"
      Field={LoginField}
      label="PHONE NUMBER"
      serverPicker={<EnvironmentPicker navigation={navigation} />}
      subtitle={"Enter the phone number\non your account to login"}
      title="Login to Quorvale"
    >
      <SwitchLink
        answer="Create a new account"
        onPress={generateGoToRoute({
          navigation,
          params: { originalParams, originalRouteName },
          routeName: "Signup",
        })}
        question="New to Quorvale?"
      />
    </SendVerificationCode>
  );
};
