import { EnvironmentPicker } from "../../components/environmentPicker";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { LoginOrSignupLink, SendVerificationCode, useSendVerificationCode } from "../signIn";
import { LoginField } from "./LoginField";

const REJECTION_TEXTS = [
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["No user found", "Sorry, a user with this phone number could not be found. Please signup for an account"],
] as const;

export const SendVerificationCodeDataLayer = ({ navigation, route }: ScreenProps<"NewLogin">) => {
  const step = useSendVerificationCode({
    navigation,
    rejectionTexts: REJECTION_TEXTS,
    accountRule: { shouldVerifyUser: true },
  });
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
      <LoginOrSignupLink
        linkText="Create a new account"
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
