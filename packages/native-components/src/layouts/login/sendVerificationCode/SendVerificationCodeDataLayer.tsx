import type { ScreenProps } from "../../../routes";
import { generateGoToRoute } from "../../../utilities/navigation";
import { useSendCode } from "../../signIn";
import { SendVerificationCode } from "./SendVerificationCode";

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
      goToSignup={generateGoToRoute({
        navigation,
        params: { originalParams, originalRouteName },
        routeName: "Signup",
      })}
      navigation={navigation}
    />
  );
};
