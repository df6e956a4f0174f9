import { Field } from "../../components/field";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { SendVerificationCode, SwitchLink, useSendCode } from "../signIn";
import { INVITATION } from "./Signup.utils";

const REFUSALS = [
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["User found", "Sorry, a user with this phone number was found. Please login"],
] as const;

export const SendVerificationCodeDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const step = useSendCode({ navigation, refusals: REFUSALS, rule: { shouldVerifyNotUser: true } });
  const { originalParams, originalRouteName } = route.params ?? {};
  return (
    <SendVerificationCode
      {...step}
      {...INVITATION}
      buttonLabel="Submit"
      Field={Field}
      label="PHONE NUMBER (FOR VERIFICATION ONLY)"
    >
      <SwitchLink
        answer="Login"
        onPress={generateGoToRoute({
          navigation,
          params: { originalParams, originalRouteName },
          routeName: "NewLogin",
        })}
        question="Already have an account?"
      />
    </SendVerificationCode>
  );
};
