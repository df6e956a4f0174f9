/*
 * Asks for the phone number of a new account, as the step that `Signup` shows when the route's
 * mode names no other. The shared hook supplies the state and the handlers, which are spread into
 * the shared view. This code adds the sign-up wording, the rejection texts and the way to the
 * login.
 */
import { Field } from "../../components/field";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { LoginOrSignupLink, SendVerificationCode, useSendVerificationCode } from "../signIn";
import { SIGNUP_TEXTS } from "./Signup.utils";

/**
 * The first text of each entry is matched against the server's error, and the second is for the
 * user.
 */
const REJECTION_TEXTS = [
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["User found", "Sorry, a user with this phone number was found. Please login"],
] as const;

export const SendVerificationCodeDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const step = useSendVerificationCode({
    navigation,
    rejectionTexts: REJECTION_TEXTS,
    accountRule: { shouldVerifyNotUser: true },
  });
  // Passed on to the login, so that a user who switches still returns to where they came from.
  const { originalParams, originalRouteName } = route.params ?? {};
  return (
    <SendVerificationCode
      {...step}
      {...SIGNUP_TEXTS}
      buttonLabel="Submit"
      Field={Field}
      label="PHONE NUMBER (FOR VERIFICATION ONLY)"
    >
      <LoginOrSignupLink
        linkText="Login"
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
