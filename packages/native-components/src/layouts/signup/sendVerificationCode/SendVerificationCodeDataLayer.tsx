/*
 * Connects the phone number form to `useSendCode`, whose result is spread into the form, and adds
 * the refusal texts and the account rule for sign-ups.
 */
import type { ScreenProps } from "../../../routes";
import { generateGoToRoute } from "../../../utilities/navigation";
import { useSendCode } from "../../signIn";
import { SendVerificationCode } from "./SendVerificationCode";

const REFUSALS = [
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["User found", "Sorry, a user with this phone number was found. Please login"],
] as const;

export const SendVerificationCodeDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const step = useSendCode({ navigation, refusals: REFUSALS, rule: { shouldVerifyNotUser: true } });
  // The parameters may be missing altogether. They go along to the login, so that the user's
  // origin isn't lost by switching.
  const { originalParams, originalRouteName } = route.params ?? {};
  return (
    <SendVerificationCode
      {...step}
      goToLogin={generateGoToRoute({
        navigation,
        params: { originalParams, originalRouteName },
        routeName: "NewLogin",
      })}
      navigation={navigation}
    />
  );
};
